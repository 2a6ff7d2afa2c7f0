using System;
using ServerShared;

public sealed class LocalClockTests
{
    [Fact]
    public void The_end_of_summer_time_moves_no_clock()
    {
        var zone = Environment.GetEnvironmentVariable("TZ");
        try
        {
            SetZone("UTC-2");
            var before = LocalClock.Now;
            SetZone("UTC-1");
            Assert.InRange(LocalClock.Now - before, TimeSpan.Zero, TimeSpan.FromMinutes(1));
        }
        finally
        {
            SetZone(zone);
        }
    }

    static void SetZone(string? name)
    {
        Environment.SetEnvironmentVariable("TZ", name);
        TimeZoneInfo.ClearCachedData();
    }
}
