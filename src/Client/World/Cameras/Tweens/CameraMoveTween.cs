namespace CustomTween;

/// <summary>Plays the moves that the editor of battle maps has written.</summary>
public class CameraMoveTween : CameraTween
{
    public static int ID_CAMERA_DEFAULLT_LOOP = 1;
    public static int ID_CAMERA_BATTLE_START = 2;
    public static int ID_CAMERA_LEFT_NORMAL = 3;
    public static int ID_CAMERA_LEFT_SKILL = 4;
    public static int ID_CAMERA_LEFT_HORI = 5;
    public static int ID_CAMERA_RIGHT_NORMAL = 6;
    public static int ID_CAMERA_RIGHT_SKILL = 7;
    public static int ID_CAMERA_RIGHT_HORI = 8;

    // Where every third part ends.
    public static Vector3 _CameraPos;
    public static Vector3 _CameraRange = new(4.7f, 0, 0);
    public static float _FieldOfView = 35;
    public static float _StopTime;

    /// <summary>Below the data folder.</summary>
    public static string _Outputpath = "/Resources/XML/Client/FightMapEditor/CameraMoveEdt.xml";

    static CameraMoveTween() => Statics.Reset(typeof(CameraMoveTween));

    [Unbuilt] public void BeginMove(int id, float delayTime, MoveIndex index) { }
    /// <summary>Without end.</summary>
    [Unbuilt] public void PlayIdleMove(float delayTime) { }
}
