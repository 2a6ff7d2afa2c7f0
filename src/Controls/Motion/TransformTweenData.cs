/*
 * Holds the place and angle of one phase: a key frame, the running target or the start values that
 * TransformTween takes.
 */
using SimpleEasing;

namespace CustomTween;

public class TransformTweenData : TweenData
{
    public Vector3 position;
    /// <summary>Degrees, each from -180 up to 180.</summary>
    public Vector3 angle;

    /// <summary>
    /// Leaves enabled and timer alone; SetEnabled restarts the time.
    /// </summary>
    public void SetData(float delayTime, float duration, Vector3 position, Vector3 angle, EasingTypes easeType)
    {
        this.delayTime = delayTime;
        this.duration = duration;
        this.position = position;
        // 270 becomes -90.
        this.angle = Normalize(angle);
        this.easeType = easeType;
    }
}
