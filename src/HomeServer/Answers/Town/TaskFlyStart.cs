namespace HomeServer;

/// <summary>Landed, the figure walks the rest of the way. A treasure flight asks as well, and gets nothing here.</summary>
sealed class TaskFlyStart(AutoPathFinding ways) : PlayerAnswer<MSG_CG_TASKFLY_STARTPATHFINDING>
{
    protected override void Take(Player player, MSG_CG_TASKFLY_STARTPATHFINDING ask)
    {
        if (player.Flight is not { } goal || !player.Town.Has(player)) return;
        player.Flight = null;
        ways.Lead(player, goal);
    }
}
