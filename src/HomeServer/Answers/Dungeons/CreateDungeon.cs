namespace HomeServer;

/// <summary>Opens a dungeon, or the place where a kept battle is shown.</summary>
sealed class CreateDungeon(Travel travel) : PlayerAnswer<MSG_CG_CREATE_DUNGEON>
{
    protected override void Take(Player player, MSG_CG_CREATE_DUNGEON ask)
    {
        // Once more against the same one.
        var foe = player.Visit is { } last && last.Zone == ask.DungeonId ? last.Foe : 0;
        var result = travel.ToDungeon(player, ask.DungeonId, foe);
        if (result != ErrorCode.Success) player.Send(new MSG_ZGC_CREATE_DUGEON { Result = (int)result, DungeonId = ask.DungeonId });
    }
}
