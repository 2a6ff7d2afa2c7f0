/*
 * Checks that a SteadyClock does not fall back when its source is set back, and follows a jump
 * ahead.
 */
using System;
using ServerShared;

public sealed class SteadyClockTests
{
    [Fact]
    public void A_clock_that_is_set_back_goes_on_and_one_that_is_set_ahead_is_followed()
    {
        SteadyClock clock = new();
        DateTime noon = new(2031, 5, 9, 12, 0, 0, DateTimeKind.Utc);
        Assert.Equal(noon, clock.Read(noon));
        Assert.Equal(noon, clock.Read(noon.AddDays(-1)));
        // The source moved on by 5 seconds since its last reading, so the steady time does too,
        // although the source is a day behind.
        Assert.Equal(noon.AddSeconds(5), clock.Read(noon.AddDays(-1).AddSeconds(5)));
        // The source jumps by a day less 5 seconds, which on top of noon plus 5 seconds gives noon
        // of the next day.
        Assert.Equal((noon.AddDays(1), DateTimeKind.Utc), clock.Read(noon) is var later ? (later, later.Kind) : default);
    }
}
