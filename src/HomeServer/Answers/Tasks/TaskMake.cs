namespace HomeServer;

/// <summary>The client reports what only it sees, such as the tree of a combined skill. It counts if the dungeon is won as well.</summary>
sealed class TaskMake : PlayerAnswer<MSG_CG_TASK_MAKE>
{
    protected override void Take(Player player, MSG_CG_TASK_MAKE ask)
    {
        if ((player.Visit ?? player.LastVisit) is { } visit) visit.IsMade = true;
    }
}
