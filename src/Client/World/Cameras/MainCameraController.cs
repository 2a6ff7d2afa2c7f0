/// <summary>The camera of towns and the open world. Its own transform is the rig, whose scale is the distance.</summary>
public class MainCameraController : BaseCamera
{
    /// <summary>The views of table "ZoneMainCameraState".</summary>
    public enum MainCameraState
    {
        None = 0,
        Normal = 1,
        City_Far = 2,
        Create_Role = 3,
        Task_Dialog = 4,
        Task_Dialog_Back = 5,
        Pelmoor_Far = 6,
        Camp_Statue_Left = 7,
        Camp_Statue_Right = 8,
    }

    public static float minCameraDistance = 15;
    public static float maxCameraDistance = 35;
    public static float cameraDistance = 23;

    static MainCameraController() => Statics.Reset(typeof(MainCameraController));

    public float distance = 7;
    public float angleX = 4.7f;
    public float heightOffset = .5f;
    public float widthOffset;
    public float smooth = 3;
    [NotStored] public bool cameraActive = true;

    int mainCameraState = (int)MainCameraState.Normal;

    [Unbuilt] protected override void InitAwake() { }

    public override void SetActiveCameras(bool activeCam)
    {
        base.SetActiveCameras(activeCam);
        cameraActive = activeCam;
        mainCamera.Enabled = activeCam;
        opaCtrl.SetActive(activeCam);
    }

    [Unbuilt] public override void Init(Transform target) { }
    [Unbuilt] public void InitCameraMode(CameraMode mode) { }
    [Unbuilt] public void SetCreateRoleMode() { }
    public int GetMainCameraState() => mainCameraState;
    public void ChangeMainCameraState(MainCameraState state) => ChangeMainCameraState((int)state);
    [Unbuilt] public void ChangeMainCameraState(int state) => mainCameraState = state;
    [Unbuilt] public void ResetCamera() { }
    [Unbuilt] public void SetCameraMode(int mode) { }
}
