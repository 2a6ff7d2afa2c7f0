using SimpleEasing;

namespace CustomTween;

/// <summary>One step of a camera tween.</summary>
public class CameraTweenData : TweenData
{
    public Vector3 localPosition;
    /// <summary>Carried along, but never given to the camera.</summary>
    public Vector3 angle;
    public float fieldOfView;
    /// <summary>Seconds to rest at the end.</summary>
    public float stopTime;

    [Unbuilt] public void SetData(float delayTime, Vector3 pos, Vector3 angle, float fieldOfView, float duration, EasingTypes easeType, float stopTime) { }

    public override bool IsEnd() => timer > delayTime + duration + stopTime;
}
