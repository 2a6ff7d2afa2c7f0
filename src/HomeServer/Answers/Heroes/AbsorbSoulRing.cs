/*
 * Begins an absorption by giving a ring its hero and place while it stays unworn, the state that
 * AbsorbFinish looks for. Do checks hero, ring and slot before it saves; Done looks the ring up
 * again, so the client gets it as it is now stored.
 */
using ServerModels;

namespace HomeServer;

/// <summary>A hero begins to absorb a ring. What is begun can only be ended.</summary>
sealed class AbsorbSoulRing(Keepers keepers) : Deed<MSG_CG_ABSORB_SOULRING, MSG_ZGC_ABSORB_SOULRING>(keepers.Database)
{
    protected override MSG_ZGC_ABSORB_SOULRING Echo(MSG_CG_ABSORB_SOULRING ask) =>
        new() { HeroId = ask.HeroId, SoulRingUidHigh = ask.SoulRingUidHigh, SoulRingUidLow = ask.SoulRingUidLow };

    protected override ErrorCode Do(Player player, MSG_CG_ABSORB_SOULRING ask, MSG_ZGC_ABSORB_SOULRING reply)
    {
        if (keepers.Heroes.Find(player.Uid, ask.HeroId) == null) return ErrorCode.HeroNotExist;
        if (Find(player, ask) is not { } ring) return ErrorCode.SoulRingNotExist;
        var own = keepers.Rings.Of(player.Uid).Where(one => one.Hero == ask.HeroId && one.Place > 0).ToList();
        if (ring.Place > 0) return ErrorCode.Already;
        // A hero absorbs one ring at a time: an unworn one in a place blocks the next.
        if (own.Exists(one => !one.IsWorn)) return ErrorCode.SoulRingOnAbsort;
        if (ring.Hero != 0 && ring.Hero != ask.HeroId) return ErrorCode.NotAllowed;
        // Places fill without gaps: with two rings placed, slots 1 to 3 are open, but none beyond
        // SoulRingModel.Places.
        if (ask.Slot < 1 || ask.Slot > Math.Min(own.Count + 1, SoulRingModel.Places)) return ErrorCode.NotAllowed;
        // Only an older ring may replace another: against one of year 100, 100 is refused and 101
        // accepted.
        if (own.Exists(one => one.Place == ask.Slot && one.Year >= ring.Year)) return ErrorCode.SoulRingYearNotEnough;
        keepers.Rings.Save(ring with { Hero = ask.HeroId, Place = ask.Slot });
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_ABSORB_SOULRING ask) => keepers.Purse.TellRings(player, [Find(player, ask)!.ToRecord()]);

    Ring? Find(Player player, MSG_CG_ABSORB_SOULRING ask) => keepers.Rings.Of(player.Uid).Find(one => one.Uid == (ask.SoulRingUidHigh, ask.SoulRingUidLow));
}
