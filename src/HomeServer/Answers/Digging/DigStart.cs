namespace HomeServer;

/// <summary>Spends a map. A run lays out the list that the client already has; this answers with the next one's.</summary>
sealed class DigStart(Keepers keepers, Digging digging) : LastingAnswer<MSG_CG_SHOVEL_GAME_START>
{
    protected override void Take(Player player, MSG_CG_SHOVEL_GAME_START ask)
    {
        var isPaid = keepers.Database.Change(() => keepers.Goods.Take(player.Uid, TreasureMaps.One));
        player.Dig = isPaid ? player.NextDig : null;
        if (isPaid || player.NextDig == null) player.NextDig = digging.Draw();
        player.Send(player.NextDig!.ToRecord());
        if (isPaid) keepers.Purse.Tell(player, [TreasureMaps.One]);
    }
}
