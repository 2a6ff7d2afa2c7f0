using System;
using CommonUtility;
using ServerShared;

namespace ServerFrame;

/// <summary>The clock of the simulated zone: it stands still while the battle is paused.</summary>
public static class BaseApi
{
    /// <summary>The zone's own source of chance. Draw from this field, not from a copy.</summary>
    public static RandomStream Random = new(SeedSource.Next());

    static DateTime curDateTime;

    public static DateTime now => curDateTime;

    /// <summary>The game server's time; without a server the local one.</summary>
    public static Func<DateTime> ServerTime { get; set; } = () => LocalClock.Now;

    public static void ResetNow() => curDateTime = ServerTime();

    internal static void ResetNow(DateTime time) => curDateTime = time;

    /// <param name="dt">Seconds.</param>
    public static void Tick(float dt) => curDateTime = Add(curDateTime, dt);

    // AddSeconds would drop the fraction of a tick and let the clock fall behind, frame by frame. The sum is rounded, not the step:
    // of two ticks that are equally near the even one counts.
    internal static DateTime Add(DateTime time, float seconds) =>
        new((long)Math.Round(time.Ticks + (decimal)((double)seconds * TimeSpan.TicksPerSecond)), time.Kind);
}
