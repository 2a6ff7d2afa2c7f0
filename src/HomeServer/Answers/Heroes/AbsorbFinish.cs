/*
 * Ends the absorption that a hero has begun: his ring that has a place but isn't worn becomes
 * worn, and a worn ring in the same place is removed. Do collects the records of both in a list,
 * and Done sends that list along with the hero and the tasks.
 */
namespace HomeServer;

/// <summary>The ring is the hero's. One that was in its place is gone.</summary>
sealed class AbsorbFinish(Keepers keepers) : Deed<MSG_CG_ABSORB_FINISH, MSG_ZGC_ABSORB_FINISH>(keepers.Database)
{
    /// <summary>
    /// Carries the rings from Do to Done. Do empties it first, or rings of an earlier ask would be
    /// sent again.
    /// </summary>
    readonly List<MSG_ZGC_ITEM_SOULRING> changed = [];

    protected override MSG_ZGC_ABSORB_FINISH Echo(MSG_CG_ABSORB_FINISH ask) => new() { HeroId = ask.HeroId };

    protected override ErrorCode Do(Player player, MSG_CG_ABSORB_FINISH ask, MSG_ZGC_ABSORB_FINISH reply)
    {
        changed.Clear();
        var own = keepers.Rings.Of(player.Uid).Where(ring => ring.Hero == ask.HeroId && ring.Place > 0).ToList();
        // A place above 0 on an unworn ring marks it as still being absorbed.
        if (own.Find(ring => !ring.IsWorn) is not { } taken) return ErrorCode.SoulRingNotExist;
        if (own.Find(ring => ring.IsWorn && ring.Place == taken.Place) is { } old)
        {
            keepers.Rings.Remove(old);
            changed.Add(old.ToRecord(true));
        }
        taken = taken with { IsWorn = true };
        keepers.Rings.Save(taken);
        changed.Add(taken.ToRecord());
        keepers.Tasks.Count(player.Uid, TaskType.SoulRingAbsorb);
        (reply.SoulRingUidHigh, reply.SoulRingUidLow) = taken.Uid;
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_ABSORB_FINISH ask)
    {
        keepers.Purse.TellRings(player, changed);
        keepers.Purse.TellHero(player, ask.HeroId);
        keepers.Tasks.Tell(player);
    }
}
