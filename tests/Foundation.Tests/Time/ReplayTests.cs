/*
 * Checks that Replay.Reset fixes the random sources and both clocks by a seed and a start time,
 * and that Replay.Tick moves the clocks together. What it sets is static, so Dispose undoes it
 * piece by piece: the held clock, the seed source and RAND.
 */
using System;
using CommonUtility;
using ServerFrame;
using ServerShared;

public sealed class ReplayTests : IDisposable
{
    static readonly DateTime start = new(2020, 5, 17, 12, 0, 0);

    public void Dispose()
    {
        LocalClock.Release();
        SeedSource.UseSecure();
        RAND.Reset();
    }

    [Fact]
    public void The_same_seed_gives_the_same_draws_from_every_source()
    {
        Assert.Equal(Draw(7), Draw(7));
        Assert.NotEqual(Draw(7), Draw(8));
    }

    static string Draw(int seed)
    {
        // Resetting comes first, because the draws below go on from whatever state the sources are
        // in.
        Replay.Reset(seed, start);
        var pos = new Vec2();
        Vec2.RandomPos(pos, 100);
        return string.Join(' ', RAND.Range(0, 9999), NewRAND.Next(0, 9999), BaseApi.Random.Next(0, 9999), pos, RAND.Happened(50), RAND.Range(0, 9999));
    }

    [Fact]
    public void Both_clocks_move_together_to_the_nearest_tick()
    {
        Replay.Reset(1, start);
        for (var i = 0; i < 3; i++)
            Replay.Tick(0.0166667f);
        Assert.Equal(start.AddTicks(3 * 166667), BaseApi.now);
        Assert.Equal(BaseApi.now, LocalClock.Now);
        // The clocks still agree after this only if ResetNow takes the held time and not the real
        // one.
        BaseApi.ResetNow();
        Assert.Equal(LocalClock.Now, BaseApi.now);
    }
}
