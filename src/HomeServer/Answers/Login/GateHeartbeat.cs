namespace HomeServer;

sealed class GateHeartbeat : Answer<MSG_CG_HEARTBEAT>
{
    protected override void Take(Link link, MSG_CG_HEARTBEAT ask)
    {
        link.Echoes++;
        if (link.Player is not Player player) return;
        player.Answered.Hear(link);
        player.Visit?.Hear(link.Echoes);
    }
}
