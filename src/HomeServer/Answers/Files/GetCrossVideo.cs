/*
 * Looks up one kept battle by the player's uid and the number asked for, and repeats the request's
 * ids beside its name.
 */
namespace HomeServer;

/// <summary>Names the player's kept battles, 1 the newest.</summary>
sealed class GetCrossVideo(FileStore files) : PlayerAnswer<MSG_CG_GET_CROSS_VIDEO>
{
    protected override void Take(Player player, MSG_CG_GET_CROSS_VIDEO ask) =>
        player.Send(new MSG_ZGC_GET_CROSS_VIDEO { TeamId = ask.TeamId, VedioId = ask.VedioId, VideoName = files.Battle(player.Uid, ask.VedioId) });
}
