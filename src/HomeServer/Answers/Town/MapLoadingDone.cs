/*
 * Puts the player into the town once its map has loaded, unless a visit is on.
 */
namespace HomeServer;

sealed class MapLoadingDone : PlayerAnswer<MSG_CG_MAP_LOADING_DONE>
{
    protected override void Take(Player player, MSG_CG_MAP_LOADING_DONE ask)
    {
        if (player.Visit == null && ask.MapId == player.Town.Zone) player.Town.Add(player);
    }
}
