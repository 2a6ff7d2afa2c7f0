using SimpleEasing;

namespace CustomTween;

/// <summary>Plays the shakes of table "CameraShakeConfig_DL", and one of its own: quickly away from the rest pose, then back.</summary>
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
    bool isInit, isWork, hasRest;
    Vector3 beginCamPos, beginCamForward;
    float beginFieldOfView;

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
        (rootCamera.LocalPosition, rootCamera.LocalEulerAngles, mainCamera.FieldOfView) = (beginCamPos, beginCamForward, beginFieldOfView);
    }

    protected override void Lerp()
    {
        if (isWork) base.Lerp();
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
        TakeRest();
        isWork = true;
        Begin(delayTime, beginCamPos + way, rootCamera.EulerAngles, fieldOfView, goTime, goType, 0, () =>
        {
            if (returnTime <= 0) isWork = false;
            else Begin(0, beginCamPos, beginCamForward, beginFieldOfView, returnTime, returnType, 0, () => isWork = false);
        });
    }

    // The place in the rig changes with the distance, so it is asked for each time.
    void TakeRest()
    {
        var rig = Object.GetInParents<BaseCamera>();
        if (rig != null && rig.mainCameraRef != null) rig.GetMainCameraLocalDefaults(out beginCamForward, out beginCamPos, out beginFieldOfView);
        else if (!hasRest) (beginCamForward, beginCamPos, beginFieldOfView) = (rootCamera.LocalEulerAngles, rootCamera.LocalPosition, mainCamera.FieldOfView);
        hasRest = true;
    }
}
