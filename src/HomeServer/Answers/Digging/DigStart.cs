namespace HomeServer;

/// <summary>Spends a map. A run lays out the list that the client already has; this answers with the next one's.</summary>
sealed class DigStart(Keepers keepers, Digging digging) : LastingAnswer<MSG_CG_SHOVEL_GAME_START>
{
    protected override void Take(Player player, MSG_CG_SHOVEL_GAME_START ask)
    {
        if (!keepers.Database.Change(() => keepers.Goods.Take(player.Uid, TreasureMaps.One)))
        {
            player.Dig = null;
            player.Send(player.NextDig!.ToRecord());
            return;
        }
        // Whoever begins again before the answer has come lays out the same list once more.
        player.Dig = player.KnownDig ??= player.NextDig;
        var next = player.NextDig = digging.Draw();
        player.Answered.WhenHeard(() => player.KnownDig = next);
        player.Send(next.ToRecord());
        keepers.Purse.Tell(player, [TreasureMaps.One]);
    }
}
