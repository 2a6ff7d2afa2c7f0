namespace HomeServer;

/// <summary>Pays for a dungeon that was entered and won, once.</summary>
sealed class DungeonOutcome(Database database, Purse purse, Cards cards, Growth growth, Tasks tasks, Arena arena, Roster roster, HomeTables tables, HomeClock clock) : PlayerAnswer<MSG_CG_DUNGEON_RESULT>
{
    protected override void Take(Player player, MSG_CG_DUNGEON_RESULT ask)
    {
        if (player is not { Visit: { } visit, Link: { } link }) return;
        visit.Reward ??= Pay(player, visit, ask.Result);
        if (visit.Reward != null) visit.Answer(link);
        else
            link.Send(new MSG_ZGC_DUNGEON_REWARD { Result = (int)DungeonResult.None, DungeonId = visit.Zone });
    }

    /// <returns>None when nothing could be kept; then the client may ask again.</returns>
    MSG_ZGC_DUNGEON_REWARD? Pay(Player player, Visit visit, int result)
    {
        var rewards = result == (int)DungeonResult.Success ? cards.Choose(player, Reward.Read(tables.Row("DungeonReward", visit.Zone)?.GetString("Rewards"))) : [];
        MSG_ZGC_CHALLENGE_RESULT? challenge = null;
        var isKept = database.Change(() =>
        {
            if (visit.Foe != 0) challenge = arena.Settle(player.Uid, visit.Foe, result == (int)DungeonResult.Success);
            purse.Give(player.Uid, rewards);
            if (result != (int)DungeonResult.Success) return;
            growth.Raise(player.Uid, visit.Zone);
            Count(player.Uid, visit);
        });
        if (!isKept) return null;
        growth.Tell(player);
        tasks.Tell(player);
        purse.Tell(player, rewards);
        if (challenge is { IsChange: true }) arena.Tell(roster);
        return new()
        {
            Result = result, DungeonId = visit.Zone, PassTime = (int)(clock.Now - visit.Begun), Rewards = { rewards.Select(reward => reward.ToRecord()) },
            ArenaInfo = challenge,
        };
    }

    void Count(int uid, Visit visit)
    {
        tasks.Count(uid, TaskType.CompleteOneDungeon, visit.Zone, visit.IsMade);
        tasks.Count(uid, TaskType.CompleteDungeonTypes, Arena.TypeOf(visit, tables.Row("Zone", visit.Zone)), visit.IsMade);
    }
}
