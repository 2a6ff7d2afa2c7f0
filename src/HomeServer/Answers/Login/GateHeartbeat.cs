/*
 * Counts heartbeats for a link, with or without a player, and hands the new count to travel if
 * there is one.
 */
namespace HomeServer;

sealed class GateHeartbeat(Travel travel) : Answer<MSG_CG_HEARTBEAT>
{
    protected override void Take(Link link, MSG_CG_HEARTBEAT ask)
    {
        link.Echoes++;
        if (link.Player is not Player player) return;
        player.Answered.Hear(link);
        travel.Hear(player, link.Echoes);
    }
}
