namespace HomeServer;

/// <summary>Gathers what lies there for a task. One thing lies there at a time, in the order of the task.</summary>
sealed class TaskCollect(Database database, Tasks tasks, HomeTables tables) : LastingAnswer<MSG_CG_TASK_COLLECT>
{
    protected override void Take(Player player, MSG_CG_TASK_COLLECT ask)
    {
        var isTaken = IsNext(player, ask.ZoneGoodsId) && database.Change(() => tasks.Count(player.Uid, TaskType.Collect, ask.ZoneGoodsId));
        player.Send(new MSG_ZGC_TASK_COLLECT { Result = isTaken ? MSG_ZGC_TASK_COLLECT.Types.RESULT.Success : MSG_ZGC_TASK_COLLECT.Types.RESULT.Error });
        tasks.Tell(player);
    }

    bool IsNext(Player player, int id) => player.Town.Has(player) && tables.Row("ZoneGoods", id)?.GetInt("ZoneId") == player.Town.Zone
        && tasks.Of(player.Uid) is { } now && Tasks.Params(tasks.Row(now.Id)!).ElementAtOrDefault(now.CurNum) == id;
}
