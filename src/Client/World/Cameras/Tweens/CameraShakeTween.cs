using SimpleEasing;

namespace CustomTween;

/// <summary>Plays the shakes of table "CameraShakeConfig_DL", and one of its own.</summary>
public class CameraShakeTween : CameraTween
{
    public Vector3 shakePos;
    public float shakeFOV = 38;
    public float shakeTime = .05f;
    public EasingTypes shakeType = EasingTypes.Linear;
    public float backTime = .05f;
    public EasingTypes backShakeType = EasingTypes.Linear;
    public int xmlId;

    [Unbuilt] public void BeginShake(int id, float delayTime) { }
    /// <summary>Back to the rest pose at once.</summary>
    [Unbuilt] public void StopShake() { }
    [Unbuilt] public void ShowShake() { }
}
