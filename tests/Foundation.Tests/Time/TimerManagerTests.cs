/*
 * Checks one-time and repeated timers on a clock that moves only by hand: the constructor holds
 * LocalClock, and Pass moves it and then calls Update, which runs what is due. In turns an offset
 * into the absolute millisecond stamp that NewOnceTimer takes, and callbacks leave their argument
 * in ran. The clock is static, so Dispose releases it.
 */
using System;
using System.Collections.Generic;
using Logger;
using ServerShared;

public sealed class TimerManagerTests : IDisposable
{
    readonly List<object?> ran = [];
    readonly TimerManager timers = new();

    public TimerManagerTests() => LocalClock.Hold(new DateTime(2020, 5, 17, 12, 0, 0));

    public void Dispose() => LocalClock.Release();

    static long In(long milliseconds) => (long)LocalTimestamp.GetUnixTimeStamp(LocalClock.Now) + milliseconds;

    void Pass(float seconds)
    {
        LocalClock.Tick(seconds);
        timers.Update();
    }

    [Fact]
    public void Runs_what_is_due_by_time_and_then_by_registration()
    {
        timers.NewOnceTimer(In(200), ran.Add, "late");
        timers.NewOnceTimer(In(100), ran.Add, "first");
        timers.NewOnceTimer(In(100), ran.Add, "second");
        timers.NewOnceTimer(In(-50), ran.Add, "past");
        timers.Remove(timers.NewOnceTimer(In(100), ran.Add, "removed"));
        // Registering runs nothing, not even the timer that is already 50 ms overdue.
        Assert.Empty(ran);
        Pass(0.1f);
        Assert.Equal(["past", "first", "second"], ran);
        // 199 ms have passed, one short of the 200 that "late" waits for.
        Pass(0.099f);
        Assert.Equal(3, ran.Count);
        Pass(0.001f);
        Assert.Equal("late", ran[^1]);
    }

    [Fact]
    public void Timers_added_or_removed_by_a_callback_count_from_then_on()
    {
        long other = 0;
        // The callback captures the variable other, which gets its id below, before Update runs
        // the callback.
        timers.NewOnceTimer(In(0), _ =>
        {
            timers.Remove(other);
            timers.NewOnceTimer(In(-10), ran.Add, "next");
        });
        other = timers.NewOnceTimer(In(0), ran.Add, "other");
        timers.Update();
        // other was due in the same update but had been removed by then, and the new timer, though
        // 10 ms overdue, waits for the next update.
        Assert.Empty(ran);
        timers.Update();
        Assert.Equal(["next"], ran);
    }

    [Fact]
    public void A_repeated_timer_keeps_to_its_grid()
    {
        // 29 is refused and 30 accepted, so 30 ms is the shortest interval.
        Assert.Throws<ArgumentException>(() => timers.NewRepeatedTimer(29, ran.Add));
        var id = timers.NewRepeatedTimer(30, ran.Add);
        Pass(0.029f);
        Assert.Empty(ran);
        // 95 ms late at the first run: one run an update until it has caught up with 30, 60, 90 and 120.
        Pass(0.096f);
        // 125 ms are gone by now. Pass made the run for 30, three of these nine updates make those
        // for 60, 90 and 120, and the other six find nothing due, as 150 is still ahead.
        for (var i = 0; i < 9; i++)
            timers.Update();
        Assert.Equal(4, ran.Count);
        timers.Remove(id);
        Pass(10);
        Assert.Equal(4, ran.Count);
    }

    [Fact]
    public void A_failing_callback_is_reported_and_the_others_still_run()
    {
        var errors = new List<string>();
        PlatformLog.ErrorSink = errors.Add;
        try
        {
            var id = timers.NewOnceTimer(In(0), _ => throw new InvalidOperationException("broken"));
            timers.NewOnceTimer(In(0), ran.Add, "after");
            timers.Update();
            // A second update shows that the failed timer is not tried again: errors keeps its
            // single entry.
            timers.Update();
            Assert.Equal(["after"], ran);
            Assert.Contains("broken", Assert.Single(errors));
            // Though it has failed, the timer can still be looked up by its id, but only among the
            // one-time timers.
            Assert.NotNull(timers.GetOnceTimer(id));
            Assert.Null(timers.GetRepeatedTimer(id));
        }
        finally
        {
            // The sink is static; left set, later errors would end up in this list.
            PlatformLog.ErrorSink = null;
        }
    }
}
