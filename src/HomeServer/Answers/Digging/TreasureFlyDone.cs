namespace HomeServer;

/// <summary>The player has risen: the digger's town comes next. The client asks for the rest of the way when it has landed.</summary>
sealed class TreasureFlyDone(TreasureMaps maps, Travel travel) : PlayerAnswer<MSG_CG_TREASURE_FLY_DONE>
{
    protected override void Take(Player player, MSG_CG_TREASURE_FLY_DONE ask)
    {
        if (!player.IsFlyingToTreasure || !player.Town.Has(player)) return;
        player.IsFlyingToTreasure = false;
        // Whatever happens, somebody who has risen must land.
        if (maps.Digger is not { } digger || !travel.Through(player, digger.GetInt("ZoneId"))) travel.ToTown(player);
    }
}
