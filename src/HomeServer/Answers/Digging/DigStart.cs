namespace HomeServer;

/// <summary>Spends a map. A run lays out the list that the client already has; this answers with the next one's.</summary>
sealed class DigStart(Keepers keepers, Digging digging) : LastingAnswer<MSG_CG_SHOVEL_GAME_START>
{
    protected override void Take(Player player, MSG_CG_SHOVEL_GAME_START ask)
    {
        var isPaid = keepers.Database.Change(() => keepers.Goods.Take(player.Uid, TreasureMaps.One));
        player.Dig = isPaid ? player.NextDig : null;
        var next = isPaid ? digging.Draw() : player.NextDig!;
        player.Send(next.ToRecord());
        // Whoever begins again before that lays out the same list once more.
        player.Answered.WhenHeard(() => player.NextDig = next);
        if (isPaid) keepers.Purse.Tell(player, [TreasureMaps.One]);
    }
}
