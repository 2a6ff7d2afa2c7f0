namespace HomeServer;

/// <summary>Who has won a dungeon is ready for the next one: the character and all heroes reach the level that its reward names.</summary>
sealed class Growth(Database database, HomeTables tables, Heroes heroes, Purse purse)
{
    /// <summary>Within the change that pays. <see cref="Tell"/> must follow.</summary>
    public void Raise(int uid, int dungeon)
    {
        var level = tables.Row("DungeonReward", dungeon)?.GetInt("Level") ?? 0;
        database.Run("UPDATE characters SET level = max(level, $2) WHERE uid = $1", uid, level);
        database.Run("UPDATE heroes SET level = max(level, $2) WHERE uid = $1", uid, level);
    }

    public void Tell(IPlayer player)
    {
        var (old, level) = (player.Character.Level, (int)database.Number("SELECT level FROM characters WHERE uid = $1", player.Uid));
        if (level == old) return;
        player.Character = player.Character with { Level = level };
        player.Send(new MSG_ZGC_PLAYER_LEVEL { Level = level, OldLevel = old });
        player.Send(new MSG_ZGC_HERO_CHANGE { UpdateList = { heroes.Of(player.Uid).Select((hero, number) => purse.Describe(player.Uid, hero, number + 1)) } });
    }
}
