namespace HomeServer;

/// <summary>The figure has left the ground: it lands in the place where its goal is.</summary>
sealed class TaskFlyDone(HomeTables tables, Travel travel) : PlayerAnswer<MSG_CG_TASKFLY_FLY_DONE>
{
    protected override void Take(Player player, MSG_CG_TASKFLY_FLY_DONE ask)
    {
        if (player.Flight is not { } goal || !player.Town.Has(player) || travel.Through(player, AutoPathFinding.ZoneOf(tables, goal))) return;
        // Whoever has risen must land.
        player.Flight = null;
        travel.ToTown(player);
    }
}
