/*
 * Settles the current or last visit by the result that the client reports, and sends the reward.
 * The reply is held in visit.Reward, so asking again brings the same one without a second payment.
 * Pay makes its writes in one change and tells the players concerned only after it is kept.
 */
namespace HomeServer;

/// <summary>Pays for a dungeon that was entered and won, once.</summary>
sealed class DungeonOutcome(Keepers keepers, Cards cards, Arena arena, Travel travel, Roster roster, HomeTables tables, HomeClock clock) : LastingAnswer<MSG_CG_DUNGEON_RESULT>
{
    protected override void Take(Player player, MSG_CG_DUNGEON_RESULT ask)
    {
        if ((player.Visit ?? player.LastVisit) is not { } visit) return;
        // Pay runs only while there is no reward; after a failure this stays null, and the next
        // request tries again.
        visit.Reward ??= Pay(player, visit, ask.Result);
        // What could not be kept may be told again, also by somebody who has gone home meanwhile.
        if (visit.Reward == null) player.LastVisit = visit;
        player.Send(visit.Reward ?? new() { Result = (int)DungeonResult.None, DungeonId = visit.Zone });
        travel.LeaveNewcomers(player);
    }

    /// <returns>None when nothing could be kept; then the client may ask again.</returns>
    MSG_ZGC_DUNGEON_REWARD? Pay(Player player, Visit visit, int result)
    {
        // A defeat has an empty list but still goes through the change below, for the arena and
        // the saved reply.
        var rewards = result == (int)DungeonResult.Success ? cards.Choose(player, Reward.Read(tables.Row("DungeonReward", visit.Zone)?.GetString("Rewards"))) : [];
        var reply = new MSG_ZGC_DUNGEON_REWARD
        {
            Result = result, DungeonId = visit.Zone, PassTime = (int)(clock.Now - visit.Begun), Rewards = { rewards.Select(reward => reward.ToRecord()) },
        };
        var isKept = keepers.Database.Change(() =>
        {
            // Comes before SaveReward, so that the saved reply includes the arena's outcome.
            if (visit.Foe != 0) reply.ArenaInfo = arena.Settle(player.Uid, visit.Place, result == (int)DungeonResult.Success);
            keepers.Purse.Give(player.Uid, rewards);
            keepers.Sessions.SaveReward(player.Uid, reply);
            // A defeat ends here: it raises no growth and counts for no task.
            if (result != (int)DungeonResult.Success) return;
            keepers.Growth.Raise(player.Uid, visit.Zone);
            Count(player.Uid, visit);
        });
        if (!isKept) return null;
        keepers.Growth.Tell(player);
        keepers.Tasks.Tell(player);
        keepers.Purse.Tell(player, rewards);
        if (reply.ArenaInfo is { IsChange: true } arenaInfo)
        {
            // The loser now stands at the winner's old rank, and is told only if the roster finds
            // them.
            if (roster.Find(keepers.Ladder.At(arenaInfo.OldRank)) is { } loser) arena.TellLostPlace(loser);
            if (player.Signs.Add(clock.Now)) arena.Tell(roster);
        }
        return reply;
    }

    /// <summary>
    /// Runs inside Pay's change, so the counts are kept or dropped together with the reward.
    /// </summary>
    void Count(int uid, Visit visit)
    {
        keepers.Tasks.Count(uid, TaskType.CompleteOneDungeon, visit.Zone, visit.IsMade);
        keepers.Tasks.Count(uid, TaskType.CompleteDungeonTypes, Arena.TypeOf(visit, tables.Row("Zone", visit.Zone)), visit.IsMade);
    }
}
