using System;

namespace Platform.Core;

/// <summary>The one clock of the frame. Seconds; everything stands still within a frame.</summary>
public static class Time
{
    public const float FixedDelta = 0.02f;
    // After a long stall the game goes on where it was instead of leaping.
    const float MaxDelta = 1f / 3;

    static double now, realNow, fixedDebt;

    /// <summary>Scaled time since the start.</summary>
    public static float Now => (float)now;
    public static double NowExact => now;
    public static float Delta { get; private set; }
    public static float RealNow => (float)realNow;
    public static double RealNowExact => realNow;
    public static float UnscaledDelta { get; private set; }
    public static float Scale { get; set => field = Math.Max(0, value); } = 1;
    public static int FrameCount { get; private set; }

    internal static void Advance(float delta)
    {
        UnscaledDelta = Math.Max(0, delta);
        Delta = Math.Min(UnscaledDelta, MaxDelta) * Scale;
        realNow += UnscaledDelta;
        now += Delta;
        fixedDebt += Delta;
        FrameCount++;
    }

    internal static bool TakeFixedStep()
    {
        // Frames of exactly one step must not lose it to rounding.
        if (fixedDebt < FixedDelta - 1e-6) return false;
        fixedDebt -= FixedDelta;
        return true;
    }

    internal static void Reset()
    {
        now = realNow = fixedDebt = 0;
        Delta = UnscaledDelta = FrameCount = 0;
        Scale = 1;
    }
}
