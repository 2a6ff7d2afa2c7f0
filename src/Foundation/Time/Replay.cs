using System;
using CommonUtility;
using ServerFrame;

namespace ServerShared;

/// <summary>Makes a battle repeatable: the same seed, tables and requests give the same records.</summary>
/// <remarks>For the battle runner and the tests. The game never calls it: its battles are meant to differ.</remarks>
public static class Replay
{
    /// <summary>Call it before each battle, then move both clocks with <see cref="Tick"/>.</summary>
    public static void Reset(int seed, DateTime time)
    {
        SeedSource.Reset(seed);
        RAND.Reset(seed);
        BaseApi.Random = new RandomStream(SeedSource.Next());
        LocalClock.Hold(time);
        BaseApi.ResetNow(time);
        TimerManager.Reset();
        LibraryCaches.Reset();
    }

    /// <param name="dt">Seconds.</param>
    public static void Tick(float dt)
    {
        LocalClock.Tick(dt);
        BaseApi.Tick(dt);
    }
}
