using SimpleEasing;

namespace CustomTween;

/// <summary>Moves and turns its own object in the world, in one go or over a list of key frames.</summary>
public class TransformTween : BaseTween
{
    [Unbuilt] public void Begin(float delayTime, float duration, Vector3 destPos, Vector3 destAngle, EasingTypes easeType) { }
    [Unbuilt] public void BeginAll(List<TransformTweenData>? list, TweenDone? curTweenDone) => curTweenDone?.Invoke();
}
