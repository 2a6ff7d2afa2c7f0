using SimpleEasing;

namespace CustomTween;

/// <summary>One phase of a tween.</summary>
public class TweenData
{
    public bool enabled;
    /// <summary>Seconds since the tween began, delay included.</summary>
    public float timer;
    public float delayTime;
    public float duration;
    public EasingTypes easeType;

    public bool isEnabled => enabled;

    public virtual bool IsDelayEnd() => timer >= delayTime;
    public virtual bool IsLerpEnd() => timer >= delayTime + duration;
    public virtual bool IsEnd() => timer >= delayTime + duration;

    public void SetEnabled(bool enabled)
    {
        this.enabled = enabled;
        if (enabled) timer = 0;
    }

    /// <summary>Degrees, each from -180 up to 180.</summary>
    protected static Vector3 Normalize(Vector3 angles) => new(Normalize(angles.X), Normalize(angles.Y), Normalize(angles.Z));

    static float Normalize(float angle) => angle is >= 180 and <= 360 ? angle - 360 : angle;
}
