/*
 * Checks the path of a query through TaskTimerManager: it is registered under an id, fires, waits
 * in a queue, and runs its callback only when whoever collected it calls PostUpdate. Each test has
 * a manager of its own.
 */
using System.Collections.Generic;
using Helpers;
using ServerShared.Calendar;

public class TaskTimerManagerTests
{
    [Fact]
    public void A_fired_query_runs_where_it_is_collected()
    {
        var manager = new TaskTimerManager();
        var thread = 0;
        var query = new CrossBattleTimerQuery(1);
        manager.Call(query, _ => thread = System.Environment.CurrentManagedThreadId);
        var fired = new Queue<TaskTimerQuery>();
        // The condition also keeps the queue it collected, because the query in it is needed
        // below.
        Patience.Until(() => (fired = manager.GetPostUpdateQueue()).Count > 0, static () => { });
        // Still 0: firing alone must not run the callback, which belongs on the collecting thread.
        Assert.Equal(0, thread);
        fired.Dequeue().PostUpdate();
        Assert.Equal(System.Environment.CurrentManagedThreadId, thread);
        Assert.Null(manager.GetTaskTimerQuery(query.QueryId));
    }

    [Fact]
    public void A_query_removed_after_it_fired_is_not_collected()
    {
        var manager = new TaskTimerManager();
        var query = new CrossBattleTimerQuery(60_000);
        manager.Call(query, null);
        // Add queues the query as fired by hand, since its interval is too long to run out during
        // the test.
        manager.Add(query.QueryId);
        Assert.True(manager.RemoveTaskTimerQuery(query.QueryId));
        Assert.Empty(manager.GetPostUpdateQueue());
    }

    [Fact]
    public void A_second_query_under_one_id_replaces_the_first_and_says_so()
    {
        var manager = new TaskTimerManager();
        manager.AddTaskTimerQuery(new CrossBattleTimerQuery(100) { QueryId = 3 });
        Assert.Null(manager.GetExceptionLogQueue());
        manager.AddTaskTimerQuery(new CrossBattleTimerQuery(2.5) { QueryId = 3 });
        // The message is compared as it stands, with the old interval first and then the new one.
        Assert.Equal(["TaskTimerManager add task error: same id 3 temp 100  mew 2.5"], manager.GetExceptionLogQueue()!);
        // Reading the log empties it, and an empty log is null rather than an empty queue.
        Assert.Null(manager.GetExceptionLogQueue());
        Assert.Equal(2.5, manager.GetTaskTimerQuery(3)!.Interval);
    }
}
