namespace HomeServer;

sealed class GateHeartbeat : Answer<MSG_CG_HEARTBEAT>
{
    protected override void Take(Link link, MSG_CG_HEARTBEAT ask)
    {
        link.Echoes++;
        link.Player?.Visit?.Hear(link.Echoes);
    }
}
