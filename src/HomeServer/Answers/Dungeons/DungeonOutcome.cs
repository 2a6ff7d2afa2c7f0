namespace HomeServer;

/// <summary>Pays for a dungeon that was entered and won, once.</summary>
sealed class DungeonOutcome(Database database, Goods goods, HomeTables tables, HomeClock clock) : PlayerAnswer<MSG_CG_DUNGEON_RESULT>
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
        var rewards = result == (int)DungeonResult.Success ? Reward.Read(tables.Row("DungeonReward", visit.Zone)?.GetString("Rewards")) : [];
        return !database.Change(() => goods.Give(player.Uid, rewards)) ? null : new()
        {
            Result = result, DungeonId = visit.Zone, PassTime = (int)(clock.Now - visit.Begun), Rewards = { rewards.Select(reward => reward.ToRecord()) },
        };
    }
}
