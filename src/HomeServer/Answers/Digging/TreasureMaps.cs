namespace HomeServer;

/// <summary>The maps for the digging game: one comes each day, one is spent on each run. They lead to the digger.</summary>
sealed class TreasureMaps(Keepers keepers, HomeTables tables, HomeClock clock)
{
    public static readonly Reward One = new(RewardType.NormalItem, (int)ConsumableType.TreasureMap, 1);

    /// <summary>None when no row of "ZoneNPC" is named as the digger.</summary>
    public Data? Digger => tables.Row("ZoneNPC", Parse.ToInt(tables.Config("TreasureDigger")));

    /// <returns>Whether today's is a new one, of which the client must hear.</returns>
    public bool Greet(Player player)
    {
        var isNew = false;
        return keepers.Database.Change(() =>
        {
            isNew = keepers.Characters.TakeDailyMap(player.Uid, clock.Day);
            if (isNew) keepers.Purse.Give(player.Uid, [One]);
        }) && isNew;
    }

    /// <summary>Whoever goes in the middle of a run, or is thrown out of it, finds its map again when they come back.</summary>
    public void GiveBack(Player player)
    {
        if (player.Dig is not { HasMap: false } run) return;
        if (keepers.Database.Change(() =>
            {
                keepers.Purse.Give(player.Uid, [One]);
                keepers.Sessions.SaveDig(player.Uid, run.ToRecord(), true);
            })) player.Dig = run with { HasMap = true };
    }

    public bool IsThere(Player player) => IsInTown(player) && Vector2.Distance(player.Walker.Position, Goal) < Parse.ToFloat(tables.Config("DigDistance"));
    public bool IsInTown(Player player) => player.Town.Has(player) && Digger?.GetInt("ZoneId") == player.Town.Zone;
    public bool Lead(Player player) => IsInTown(player) && player.Town.Lead(player, Goal, tables.TalkDistance);

    Vector2 Goal => new(Digger!.GetFloat("PosX"), Digger.GetFloat("PosZ"));
}
