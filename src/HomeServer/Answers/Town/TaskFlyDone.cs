namespace HomeServer;

/// <summary>The figure has left the ground: it lands in the place where its goal is.</summary>
sealed class TaskFlyDone(Travel travel) : PlayerAnswer<MSG_CG_TASKFLY_FLY_DONE>
{
    protected override void Take(Player player, MSG_CG_TASKFLY_FLY_DONE ask) => travel.Land(player);
}
