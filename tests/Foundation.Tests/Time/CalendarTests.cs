/*
 * Checks when a refresh falls due, how a new day is noticed and how timestamps convert. Cases that
 * depend on the present hold LocalClock at a fixed time, and as that clock is static, Dispose
 * releases it.
 */
using System;
using ServerShared;
using ServerShared.Calendar;

public sealed class CalendarTests : IDisposable
{
    public void Dispose() => LocalClock.Release();

    /// <summary>
    /// The refresh hour is 5 and the last refresh was at half past lastHour. At 05:40 hour 5 is
    /// still running, so nothing is due; at 06:00 it is over. A refresh at 05:30 already covers the
    /// hour, so 23:00 brings none.
    /// </summary>
    [Theory]
    [InlineData(4, 5, 40, false)]
    [InlineData(4, 6, 0, true)]
    [InlineData(5, 23, 0, false)]
    public void A_refresh_is_due_when_its_hour_is_over(int lastHour, int hour, int minute, bool isDue)
    {
        var day = new DateTime(2020, 5, 17);
        LocalClock.Hold(day.AddHours(hour).AddMinutes(minute));
        Assert.Equal(isDue, Time.CheckRefresh([5], day.AddHours(lastHour).AddMinutes(30)));
        // Without any refresh hours, a last refresh at 23:59 of the day before is enough.
        Assert.True(Time.CheckRefresh([], day.AddMinutes(-1)));
    }

    [Fact]
    public void A_new_day_shows_in_the_day_of_the_month()
    {
        LocalClock.Hold(new DateTime(2020, 5, 5, 23, 59, 0));
        var time = new Time();
        time.Init();
        Assert.Equal(TimeSpan.FromMinutes(2), time.Update(new DateTime(2020, 5, 6, 0, 1, 0), out var isPassDay));
        Assert.True(isPassDay);
        // Both dates are the 6th, so the month that went by does not show.
        time.Update(new DateTime(2020, 6, 6, 0, 1, 0), out isPassDay);
        Assert.False(isPassDay);
    }

    [Fact]
    public void Stamps_count_from_1970_and_drop_fractions()
    {
        // 19999 ticks are 1.9999 ms, cut to 1 on top of the 86400000 ms of one day.
        var time = new DateTime(1970, 1, 2).AddTicks(19999);
        Assert.Equal(86400001UL, LocalTimestamp.GetUnixTimeStamp(time));
        Assert.Equal(86400, LocalTimestamp.GetUnixTimeStampSeconds(time));
        Assert.Equal(new DateTime(1970, 1, 2), LocalTimestamp.TimeStampToDateTime(86400));
        Assert.Equal(new DateTime(1970, 1, 2), LocalTimestamp.TimeStampToDateTime(86400000UL));
        Assert.Equal(1589716800000UL, Timestamp.GetUnixTimeStamp(Timestamp.TimeStampToDateTime(1589716800000UL)));
    }
}
