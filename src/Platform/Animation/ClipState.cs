namespace Platform.Animation;

/// <summary>A clip as one animator plays it.</summary>
public sealed class ClipState(string name, AnimClip? clip)
{
    public string Name => name;
    public AnimClip? Clip { get; internal set; } = clip;
    public float Speed { get; set; } = 1;
    /// <summary>Seconds since the clip's start, whole rounds included.</summary>
    public float Time { get; set; }
    public float Length => Clip?.Length ?? 0;

    /// <summary>1 is the end of the first round.</summary>
    public float NormalizedTime
    {
        get => Length > 0 ? Time / Length : 0;
        set => Time = value * Length;
    }

    /// <summary>A clip that doesn't loop stops exactly at its end.</summary>
    internal void Advance(float delta)
    {
        Time += delta * Speed;
        if (Clip is { Loop: false, Length: > 0 } clip) Time = System.Math.Clamp(Time, 0, clip.Length);
    }

    /// <summary>The place inside the clip.</summary>
    internal float ClipTime
    {
        get
        {
            var length = Length;
            if (length <= 0) return 0;
            if (Clip!.Loop) return Time - System.MathF.Floor(Time / length) * length;
            return System.Math.Clamp(Time, 0, length);
        }
    }
}
