/*
 * Checks when queued actions run and in which order. Each one writes its name into ran, so the
 * list shows both what has run and what came first.
 */
using System.Collections.Generic;
using Engine;

namespace Client.Tests;

public sealed class DelayActionTests : IDisposable
{
    readonly EmptyWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Actions_run_after_their_time_in_the_order_in_which_they_were_added()
    {
        var engine = new DelayActionEngine();
        var ran = new List<string>();
        engine.SetCaster(Figure.At(default));
        engine.AddAction(new(() => ran.Add("late"), 1));
        engine.AddAction(new(() =>
        {
            ran.Add("first");
            engine.AddAction(new(() => ran.Add("nested"), 0));
        }, 0));
        var withdrawn = new BaseDelayAction(() => ran.Add("withdrawn"), 0);
        engine.AddAction(withdrawn);
        engine.AddAction(new(() => ran.Add("second"), 0));
        engine.Remove(withdrawn);
        Assert.Empty(ran);
        // At exactly 1 "late" still waits, as its time must have passed. "nested" joins during
        // this call and therefore runs in the next one, behind "late", which was added earlier.
        engine.Process(1);
        Assert.Equal(["first", "second"], ran);
        engine.Process(0.5f);
        Assert.Equal(["first", "second", "late", "nested"], ran);
    }
}
