using System;
using CommonUtility;
using ServerFrame;

namespace ServerShared;

/// <summary>Makes a battle repeatable: the same seed, tables and requests give the same records.</summary>
/// <remarks>For battles without a server. Whoever begins one gives clock and chance back with <see cref="End"/>: the game must not be predictable.</remarks>
public static class Repeatable
{
    /// <summary>Call it before each battle, then move both clocks with <see cref="Tick"/>.</summary>
    public static void Reset(int seed, DateTime time)
    {
        // First of all: the class takes a seed when it is first touched, which would shift all later ones.
        BaseApi.Random = new RandomStream(~seed);
        SeedSource.Reset(seed);
        RAND.Reset(seed);
        LocalClock.Hold(time);
        BaseApi.ResetNow(time);
        TimerManager.Reset();
        LibraryCaches.Reset();
    }

    /// <summary>Clock and chance are the game's again.</summary>
    public static void End()
    {
        SeedSource.UseSecure();
        RAND.Reset();
        BaseApi.Random = new RandomStream(SeedSource.Next());
        LocalClock.Release();
        BaseApi.ResetNow();
    }

    /// <param name="dt">Seconds.</param>
    public static void Tick(float dt)
    {
        LocalClock.Tick(dt);
        BaseApi.Tick(dt);
    }
}
