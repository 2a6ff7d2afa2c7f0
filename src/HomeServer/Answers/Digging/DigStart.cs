namespace HomeServer;

/// <summary>A run lays out the list that the client already has; this answers with the next one's.</summary>
sealed class DigStart(Digging digging) : PlayerAnswer<MSG_CG_SHOVEL_GAME_START>
{
    protected override void Take(Player player, MSG_CG_SHOVEL_GAME_START ask)
    {
        player.Dig = player.NextDig;
        player.NextDig = digging.Draw();
        player.Send(player.NextDig.ToRecord());
    }
}
