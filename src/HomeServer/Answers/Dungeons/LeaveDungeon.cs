/*
 * Brings the player back to town; without an open visit nothing happens.
 */
namespace HomeServer;

sealed class LeaveDungeon(Travel travel) : PlayerAnswer<MSG_CG_LEAVE_DUNGEON>
{
    protected override void Take(Player player, MSG_CG_LEAVE_DUNGEON ask)
    {
        if (player.Visit != null) travel.ToTown(player);
    }
}
