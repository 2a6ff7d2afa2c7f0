/*
 * Checks that the task is current, finished and handed in at the right person, then completes it
 * and pays in one database change. The reply goes out in either case; only after success do the
 * changed task list and the rewards follow.
 */
namespace HomeServer;

/// <summary>Ends a task at the person who waits for it, and pays.</summary>
sealed class TaskComplete(Keepers keepers) : LastingAnswer<MSG_CG_TASK_COMPLETE>
{
    protected override void Take(Player player, MSG_CG_TASK_COMPLETE ask)
    {
        var reply = new MSG_ZGC_TASK_COMPLETE { TaskId = ask.TaskId, Result = MSG_ZGC_TASK_COMPLETE.Types.RESULT.Error };
        List<Reward> rewards = [];
        if (IsReady(player, ask))
        {
            rewards = Reward.Read(keepers.Tasks.Row(ask.TaskId)!.GetString("Rewards"));
            // Completion and payment share one change, so that neither is kept without the other.
            if (keepers.Database.Change(() =>
                {
                    keepers.Tasks.Complete(player.Uid);
                    keepers.Purse.Give(player.Uid, rewards);
                }))
            {
                reply.Result = MSG_ZGC_TASK_COMPLETE.Types.RESULT.Success;
                reply.Rewards.Add(rewards.Select(reward => reward.ToRecord()));
            }
        }
        player.Send(reply);
        if (reply.Result != MSG_ZGC_TASK_COMPLETE.Types.RESULT.Success) return;
        var change = new MSG_ZGC_TASK_CHANGE { RemoveList = { ask.TaskId } };
        // Read after Complete, so this is the task that follows, or none.
        if (keepers.Tasks.Of(player.Uid) is { } next) change.AddList.Add(next);
        player.Send(change);
        keepers.Purse.Tell(player, rewards);
    }

    /// <summary>
    /// With ParamNum 3, a CurNum of 2 is refused and 3 passes.
    /// </summary>
    bool IsReady(Player player, MSG_CG_TASK_COMPLETE ask) =>
        player.Town.Has(player) && keepers.Tasks.Of(player.Uid) is { } now && now.Id == ask.TaskId && now.CurNum >= now.ParamNum
        && keepers.Tasks.Row(now.Id)!.GetInt("Npc") == ask.ZoneNpcId;
}
