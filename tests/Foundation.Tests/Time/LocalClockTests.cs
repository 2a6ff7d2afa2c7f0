/*
 * Checks, by changing the TZ variable of the process, that LocalClock.Now keeps its zone while
 * LocalClock.Wall follows the present one.
 */
using System;
using ServerShared;

public sealed class LocalClockTests
{
    [Fact]
    public void At_the_end_of_summer_time_only_the_clock_on_the_wall_goes_back()
    {
        // The first reading takes the zone for all that follow.
        _ = LocalClock.Now;
        var zone = Environment.GetEnvironmentVariable("TZ");
        try
        {
            // These names carry the reversed POSIX sign: Etc/GMT-2 is two hours ahead of UTC, so
            // going to Etc/GMT-1 sets the wall clock back by one hour.
            SetZone("Etc/GMT-2");
            var (before, wall) = (LocalClock.Now, LocalClock.Wall);
            SetZone("Etc/GMT-1");
            Assert.InRange(LocalClock.Now - before, TimeSpan.Zero, TimeSpan.FromMinutes(1));
            Assert.InRange(LocalClock.Wall - wall, TimeSpan.FromHours(-1), TimeSpan.FromMinutes(-59));
        }
        finally
        {
            SetZone(zone);
        }
    }

    static void SetZone(string? name)
    {
        Environment.SetEnvironmentVariable("TZ", name);
        // The local zone is cached, so a new TZ has no effect until the cache is cleared.
        TimeZoneInfo.ClearCachedData();
    }
}
