using SimpleEasing;

namespace CustomTween;

/// <summary>Moves the camera beside it and changes its field of view, step by step.</summary>
public class CameraTween : BaseTween
{
    [Unbuilt]
    public void Begin(float delayTime, Vector3 destPos, Vector3 destAngle, float fieldOfView, float duration, EasingTypes easeType,
        float stopTime, TweenDone? curTweenDone = null) => curTweenDone?.Invoke();

    /// <summary>An empty list does nothing, not even call back.</summary>
    [Unbuilt]
    public void BeginAll(List<CameraMoveEdtInfo>? list, TweenDone? curTweenDone = null)
    {
        if (list is { Count: > 0 }) curTweenDone?.Invoke();
    }
}
