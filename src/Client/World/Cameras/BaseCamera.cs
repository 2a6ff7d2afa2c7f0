using CustomTween;
using Looks;

/// <summary>What the cameras of towns and battles have in common: the rendering camera, its overlay and its effects.</summary>
public class BaseCamera : Script
{
    public enum CameraMode
    {
        Far = 0,
        Near = 1,
    }

    public Camera mainCamera = null!;
    /// <summary>Marks where the main camera belongs.</summary>
    public Camera mainCameraRef = null!;

    protected CameraMode mCurCameraMode;
    protected OpaCameraController opaCtrl = null!;
    protected Bloom? bloom;
    protected TiltShift? tiltShift;

    /// <summary>Something leads the main camera away from its reference camera just now.</summary>
    protected virtual bool IsLedElsewhere => false;

    protected override void OnCreate()
    {
        opaCtrl = Objects.Find("OpaCamera")!.Get<OpaCameraController>()!;
        InitAwake();
    }

    protected virtual void InitAwake() { }

    public virtual void Init(Transform target) => UpdateCameraCullDist();

    public virtual void SetActiveCameras(bool active) => Object.SetActive(active);

    public virtual void SetCameraForward(Vector3 targetPos) { }

    /// <summary>The glow that the current scene asks for.</summary>
    protected virtual void SetCameraPostEffect()
    {
        if (bloom == null || MapManager.Inst.GetCurSceneName() is not { } scene) return;
        if (DataListManager.Inst.GetData("SceneConfig", scene) is not { } row) return;
        bloom.intensity = row.GetFloat("Bloom_Intensity");
        bloom.threshhold = row.GetFloat("Bloom_Threshhold");
        bloom.blurSize = row.GetFloat("Bloom_BlurSize");
    }

    public virtual void ResetCameraState() { }

    /// <summary>Effects of the scene are seen as far as the player's quality allows.</summary>
    public void UpdateCameraCullDist()
    {
        var distances = mainCamera.LayerCullDistances;
        distances[CameraLayer.SCENE_EFFECT_LAYER] = SettingConfig.GetSceneEffectCullDist();
        mainCamera.LayerCullDistances = distances;
    }

    public void GetMainCameraLocalDefaults(out Vector3 angle, out Vector3 pos, out float fov)
    {
        angle = mainCameraRef.Transform.LocalEulerAngles;
        pos = mainCameraRef.Transform.LocalPosition;
        fov = mainCameraRef.FieldOfView;
    }

    public void GetMainCameraDefaults(out Vector3 angle, out Vector3 pos, out float fov)
    {
        angle = mainCameraRef.Transform.EulerAngles;
        pos = mainCameraRef.Transform.Position;
        fov = mainCameraRef.FieldOfView;
    }

    /// <summary>Where a shake begins and ends.</summary>
    internal void ReturnToReference()
    {
        // Two at once would each take the other's way for the camera's own.
        mainCamera.Object.Get<CameraShakeTween>().OrNull()?.StopShake();
        if (IsLedElsewhere || mainCameraRef == null) return;
        var t = mainCamera.Transform;
        GetMainCameraLocalDefaults(out var angle, out var pos, out var fov);
        (t.LocalEulerAngles, t.LocalPosition, mainCamera.FieldOfView) = (angle, pos, fov);
    }

    public void SetFieldOfView(float value) => mainCamera.FieldOfView = value;

    public void SetCameraEffect()
    {
        opaCtrl.SetCameraOpaEffect();
        SetCameraPostEffect();
    }

    public void CullingMaskHidenEffect(bool isHiden)
    {
        var effects = 1 << CameraLayer.ACTOR_EFFECT_LAYER | 1 << CameraLayer.SCENE_EFFECT_LAYER;
        mainCamera.CullingMask = isHiden ? mainCamera.CullingMask & ~effects : mainCamera.CullingMask | effects;
    }

    // A camera that paints finds its lines by numbers in the picture, which must not be mixed.
    public void SetCameraMSAA(bool enable) => mainCamera.AllowMultisampling = enable && mainCamera.Object.Get<InkCamera>() == null;

    /// <summary>What scrolls a list must not move the world: the mouse lies on the interface, or both fingers do.</summary>
    /// <remarks>The stick that turns the view lies on the picture itself, and nobody sees it.</remarks>
    protected static bool IsZoomCovered() => InputManager.Inst.IsTouchHoverUGUI(0)
        && (Device.IsMobile ? InputManager.Inst.IsTouchHoverUGUI(1) : InterfaceEvents.Under().OrNull()?.Get<JoystickRotate>() == null);

    /// <summary>By how much two fingers have parted in this frame, as a ratio of squared distances; 1 unless there are two.</summary>
    protected static float PinchRatio()
    {
        if (Touches.Count != 2) return 1;
        Touch first = Touches.All[0], second = Touches.All[1];
        var before = Vector2.DistanceSquared(first.Position - first.Delta, second.Position - second.Delta);
        return before == 0 ? 1 : Vector2.DistanceSquared(first.Position, second.Position) / before;
    }
}
