namespace HomeServer;

/// <summary>Spends a map. A run lays out the list that the client already has; this answers with the next one's.</summary>
sealed class DigStart(Keepers keepers, Digging digging) : LastingAnswer<MSG_CG_SHOVEL_GAME_START>
{
    protected override void Take(Player player, MSG_CG_SHOVEL_GAME_START ask)
    {
        // Whoever begins again before the answer has come lays out the same list once more.
        var run = player.KnownDig ?? player.NextDig!;
        if (!keepers.Database.Change(() =>
            {
                keepers.Sessions.SaveDig(player.Uid, run.ToRecord());
                return keepers.Goods.Take(player.Uid, TreasureMaps.One);
            }))
        {
            player.Dig = null;
            player.Send(player.NextDig!.ToRecord());
            return;
        }
        player.Dig = player.KnownDig = run;
        var next = player.NextDig = digging.Draw();
        player.Answered.WhenHeard(() => player.KnownDig = next);
        player.Send(next.ToRecord());
        keepers.Purse.Tell(player, [TreasureMaps.One]);
    }
}
