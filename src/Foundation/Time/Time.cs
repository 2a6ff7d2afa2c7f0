using System;

namespace ServerShared.Calendar;

/// <summary>The time between readings of the local clock, and what falls due once a day.</summary>
public class Time
{
    DateTime prev;

    public void Init() => prev = LocalClock.Now;

    /// <param name="isPassDay">Whether the day of the month has changed; the same day a month later does not count.</param>
    public TimeSpan Update(DateTime now, out bool isPassDay)
    {
        isPassDay = now.Day != prev.Day;
        var passed = now - prev;
        prev = now;
        return passed;
    }

    public TimeSpan Update(out bool isPassDay) => Update(LocalClock.Now, out isPassDay);

    public TimeSpan Update() => Update(out _);

    /// <summary>Milliseconds since the last reading.</summary>
    public double Getthis() => (LocalClock.Now - prev).TotalMilliseconds;

    /// <summary>Whether a refresh has fallen due since the last one, which was made on the same day or before.</summary>
    /// <param name="refresh">Hours of the day. One counts only when it is over: 5 means from 06:00 on.</param>
    public static bool CheckRefresh(int[] refresh, DateTime lastRefresh)
    {
        var now = LocalClock.Now;
        if (lastRefresh.Date < now.Date) return true;
        foreach (var hour in refresh)
            if (lastRefresh.Hour < hour && now.Hour > hour) return true;
        return false;
    }
}
