/*
 * Checks that Repeatable.Reset fixes the random sources and both clocks by a seed and a start
 * time, that Tick moves the clocks in step, and that End gives chance and time back. This state is
 * shared by the process, so Dispose ends it after each case.
 */
using System;
using CommonUtility;
using ServerFrame;
using ServerShared;

public sealed class RepeatableTests : IDisposable
{
    static readonly DateTime start = new(2020, 5, 17, 12, 0, 0);

    public void Dispose() => Repeatable.End();

    [Fact]
    public void The_same_seed_gives_the_same_draws_from_every_source()
    {
        Assert.Equal(Draw(7), Draw(7));
        Assert.NotEqual(Draw(7), Draw(8));
    }

    [Fact]
    public void After_the_end_chance_and_clock_are_nobodys_guess()
    {
        // Both calls seed with 7, so equal triples would mean that the seed had outlived End.
        Assert.NotEqual(Left(), Left());
        Assert.True(BaseApi.now > start.AddYears(1));

        static (int, int, int) Left()
        {
            Repeatable.Reset(7, start);
            Repeatable.End();
            return (SeedSource.Next(), BaseApi.Random.Next(0, int.MaxValue - 1), NewRAND.Next(0, 9999));
        }
    }

    static string Draw(int seed)
    {
        Repeatable.Reset(seed, start);
        var pos = new Vec2();
        Vec2.RandomPos(pos, 100);
        // RAND.Range is drawn again at the end, so sources that start alike but drift apart later
        // also show.
        return string.Join(' ', RAND.Range(0, 9999), NewRAND.Next(0, 9999), BaseApi.Random.Next(0, 9999), pos, RAND.Happened(50), RAND.Range(0, 9999));
    }

    [Fact]
    public void Both_clocks_move_together_to_the_nearest_tick()
    {
        Repeatable.Reset(1, start);
        // A float holds 0.0166667 only roughly, so each step has to be rounded to 166667 ticks;
        // cutting could lose one a step.
        for (var i = 0; i < 3; i++)
            Repeatable.Tick(0.0166667f);
        Assert.Equal(start.AddTicks(3 * 166667), BaseApi.now);
        Assert.Equal(BaseApi.now, LocalClock.Now);
        BaseApi.ResetNow();
        Assert.Equal(LocalClock.Now, BaseApi.now);
    }

    // 1/256 of a second is 39062.5 ticks.
    [Theory]
    [InlineData(0, 39062)]
    [InlineData(1, 39064)]
    public void Between_two_ticks_the_clock_stands_at_the_even_one(int ticks, int after)
    {
        // From 0 the sum is 39062.5 and goes to 39062; from 1 it is 39063.5 and goes to 39064. The
        // sum is rounded, not the step: 1 + 39062 would give 39063.
        Repeatable.Reset(1, start.AddTicks(ticks));
        BaseApi.Tick(1 / 256f);
        Assert.Equal(start.AddTicks(after), BaseApi.now);
    }
}
