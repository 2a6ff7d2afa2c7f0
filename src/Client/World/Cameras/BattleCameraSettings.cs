/// <summary>What the scene sets on the battle camera, and what those who direct a battle do.</summary>
public abstract class BattleCameraSettings : BaseCamera
{
    /// <summary>Of the rig over the character.</summary>
    public float height = 4.6f;
    public float angleXSpeed = 5;
    public float angleXDelta = 5;
    public float moveCameraSpeed = 5;
    /// <summary>Pitch and yaw of the fixed camera.</summary>
    public Vector3 targetAnglesFixedCfg;
    /// <summary>X in the world, height over the character, distance behind the heroes.</summary>
    public Vector3 fixedPosOffset;
    public Vector3 targetAnglesFixedCfgTeam;
    public Vector3 fixedPosOffsetTeam;
    public Vector3 nearCameraPos;
    public Vector3 nearCameraPosFxied;
    /// <summary>Seconds.</summary>
    public float transitionTime = 2;
    public float gestureTransitionTime = .8f;
    public JoystickRotate joystickRotate = null!;

    [NotStored] public bool cameraActive = true;
    /// <summary>Seconds left of a camera animation.</summary>
    [NotStored] public float cameraAnimDuration;
    /// <summary>After a camera animation the view glides back.</summary>
    [NotStored] public bool isAutoTransition = true;

    internal static Data? Config(string name) => DataListManager.Inst.GetData("BattleCameraConfig", name);
}
