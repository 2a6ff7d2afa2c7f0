using SimpleEasing;

namespace CustomTween;

/// <summary>One step of a camera tween.</summary>
public class CameraTweenData : TweenData
{
    const float LongestStop = 10000;

    public Vector3 localPosition;
    /// <summary>Carried along, but never given to the camera.</summary>
    public Vector3 angle;
    public float fieldOfView;
    /// <summary>Seconds to rest at the end.</summary>
    public float stopTime;

    public void SetData(float delayTime, Vector3 pos, Vector3 angle, float fieldOfView, float duration, EasingTypes easeType, float stopTime)
    {
        (this.delayTime, this.duration, this.easeType, this.stopTime) = (delayTime, duration, easeType, Math.Clamp(stopTime, 0, LongestStop));
        (localPosition, this.angle, this.fieldOfView, timer) = (pos, Normalize(angle), fieldOfView, 0);
    }

    public override bool IsEnd() => timer > delayTime + duration + stopTime;
}
