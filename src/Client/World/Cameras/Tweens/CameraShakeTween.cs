using SimpleEasing;

namespace CustomTween;

/// <summary>Plays the shakes of table "CameraShakeConfig_DL", and one of its own: quickly away from where the camera is led, then back.</summary>
[RunOrder(PictureOrder.Shaken)]
public class CameraShakeTween : CameraTween
{
    public Vector3 shakePos;
    public float shakeFOV = 38;
    public float shakeTime = .05f;
    public EasingTypes shakeType = EasingTypes.Linear;
    public float backTime = .05f;
    public EasingTypes backShakeType = EasingTypes.Linear;
    public int xmlId;

    readonly Dictionary<int, CameraShakeData> shakeDict = [];
    bool isInit, isWork;
    ShakenEye eye = null!;

    // Both on top of the pose in which the camera is led.
    protected override Vector3 Place { get; set; }
    protected override float View { get; set; }

    /// <summary>Does nothing for a shake that the table lacks.</summary>
    public void BeginShake(int id, float delayTime)
    {
        if (!isInit) InitShakeConfig();
        if (shakeDict.TryGetValue(id, out var shake))
            Shake(delayTime, shake.destPos, shake.fieldOfView, shake.moveTime1, (EasingTypes)shake.easeType1, shake.moveTime2, (EasingTypes)shake.easeType2);
    }

    /// <summary>Once as the component itself is set.</summary>
    public void ShowShake() => Shake(0, shakePos, shakeFOV, shakeTime, shakeType, backTime, backShakeType);

    /// <summary>Back to the rest pose at once.</summary>
    public void StopShake()
    {
        if (!isWork) return;
        isWork = false;
        (Place, View) = (default, 0);
        eye.Rest();
    }

    protected override void InitAwake()
    {
        base.InitAwake();
        eye = new(mainCamera);
    }

    protected override void Lerp()
    {
        if (!isWork) return;
        base.Lerp();
        eye.Show(Place, default, View);
    }

    void InitShakeConfig()
    {
        if (DataListManager.Inst.GetDataList("CameraShakeConfig_DL") is not { } table) return;
        foreach (var (id, row) in table) shakeDict[id] = new(row);
        isInit = true;
    }

    void Shake(float delayTime, Vector3 way, float fieldOfView, float goTime, EasingTypes goType, float returnTime, EasingTypes returnType)
    {
        StopShake();
        eye.Rest();
        if (Object.GetInParents<BaseCamera>() is { } owner && owner.mainCamera == mainCamera) owner.ReturnToReference();
        (isWork, isSetStartData, Place, View) = (true, false, default, 0);
        Begin(delayTime, way, default, fieldOfView - mainCamera.FieldOfView, goTime, goType, 0, () =>
        {
            if (returnTime <= 0) isWork = false;
            else Begin(0, default, default, 0, returnTime, returnType, 0, StopShake);
        });
    }
}
