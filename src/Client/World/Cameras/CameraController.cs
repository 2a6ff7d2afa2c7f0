/// <summary>Knows both world cameras and which of them, if any, is in use.</summary>
public class CameraController : Singleton<CameraController>
{
    public MainCameraController zoneCamera = null!;
    public BattleCameraController battleCamera = null!;
    [NotStored] public BaseCamera? curCamera;

    /// <summary>None until a mode has chosen one.</summary>
    public BaseCamera? CurCamera => curCamera;
    /// <summary>Degrees about the upright axis by which the player sees the world.</summary>
    public float Yaw => CurCamera.OrNull()?.Transform.EulerAngles.Y ?? 0;
    public MainCameraController ZoneCamera => zoneCamera;
    public BattleCameraController BattleCamera => battleCamera;

    protected override void InitAwake()
    {
        Screen.Window.KeepAwake();
        Objects.KeepOverScenes(zoneCamera.Object);
        Objects.KeepOverScenes(battleCamera.Object);
    }

    protected override void OnStart() => NoCameraMode();

    public void NoCameraMode()
    {
        battleCamera.SetActiveCameras(false);
        zoneCamera.SetActiveCameras(false);
        curCamera = null;
    }

    public void UsePVECamera() => Use(zoneCamera, battleCamera);

    public void UsePVPCamera() => Use(battleCamera, zoneCamera);

    public void CullingMaskHidenEffect(bool isHiden)
    {
        zoneCamera.CullingMaskHidenEffect(isHiden);
        battleCamera.CullingMaskHidenEffect(isHiden);
    }

    public void UseCameraMSAA(bool enable)
    {
        zoneCamera.SetCameraMSAA(enable);
        battleCamera.SetCameraMSAA(enable);
    }

    void Use(BaseCamera next, BaseCamera other)
    {
        curCamera = next;
        other.SetActiveCameras(false);
        next.SetActiveCameras(true);
        next.SetCameraEffect();
    }
}
