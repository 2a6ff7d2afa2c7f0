/*
 * Delays queries and hands them back on the thread that asks for them. Call gives a query an id,
 * registers it in writeQueue and starts a one-shot timer; when that fires, it only puts the id
 * into executionQueue. GetPostUpdateQueue matches these ids with writeQueue and returns the
 * queries, whose callbacks run when PostUpdate is called on them. A query that was removed or
 * stopped is gone from writeQueue, so an id that still arrives finds nothing.
 */
using System.Collections.Generic;
using System.Globalization;
using System.Threading;
using Timer = System.Timers.Timer;

namespace ServerShared.Calendar;

/// <summary>Schedules queries on system timers. These fire on worker threads and leave no more than an id behind.</summary>
/// <remarks>Locks: <see cref="executionQueue"/> before <see cref="writeQueue"/>, never the other way round.</remarks>
public class TaskTimerManager
{
    /// <summary>
    /// Milliseconds, for queries with an interval of 0 or less, which the system timer would
    /// reject.
    /// </summary>
    const double DefaultInterval = 100;

    readonly Queue<int> executionQueue = new();
    readonly Dictionary<int, TaskTimerQuery> writeQueue = [];
    readonly Lock exceptionLogLock = new();
    Queue<string> exceptionLogQueue = new();
    int uid;

    /// <summary>
    /// Ids run from 1 to int.MaxValue and then begin at 1 again, so a new id can meet a query that
    /// is still waiting from the round before.
    /// </summary>
    public int GetNewQueryId()
    {
        lock (writeQueue)
            return uid = uid == int.MaxValue ? 1 : uid + 1;
    }

    public void Call(TaskTimerQuery query, TaskTimerCallback? callback)
    {
        var id = query.QueryId = GetNewQueryId();
        query.OnCall(callback);
        var timer = new Timer(query.Interval > 0 ? query.Interval : DefaultInterval) { AutoReset = false };
        timer.Elapsed += (_, _) => Add(id);
        query.TaskTimer = timer;
        // Registered before the start: if the timer fired first, a collector could drop the id as
        // unknown and the query would never be returned.
        AddTaskTimerQuery(query);
        timer.Start();
    }

    public void AddTaskTimerQuery(TaskTimerQuery query)
    {
        lock (writeQueue)
        {
            // The id is still taken: the older query loses its timer and its place, and the clash
            // is logged.
            if (writeQueue.TryGetValue(query.QueryId, out var old))
            {
                old.Release();
                // Takes exceptionLogLock while writeQueue is held, so code under exceptionLogLock
                // must not lock writeQueue.
                AddExceptionLog(string.Create(CultureInfo.InvariantCulture,
                    $"TaskTimerManager add task error: same id {query.QueryId} temp {old.Interval}  mew {query.Interval}"));
            }
            writeQueue[query.QueryId] = query;
        }
    }

    public void Add(int id)
    {
        lock (executionQueue)
            executionQueue.Enqueue(id);
    }

    /// <summary>The queries that have fired and were not removed since.</summary>
    public Queue<TaskTimerQuery> GetPostUpdateQueue()
    {
        // Filled in the order of firing. Each query leaves writeQueue here, so it is handed out
        // once.
        var fired = new Queue<TaskTimerQuery>();
        lock (executionQueue)
            while (executionQueue.TryDequeue(out var id))
                lock (writeQueue)
                    if (writeQueue.Remove(id, out var query))
                    {
                        query.Release();
                        fired.Enqueue(query);
                    }
        return fired;
    }

    public TaskTimerQuery? GetTaskTimerQuery(int id)
    {
        lock (writeQueue)
            return writeQueue.GetValueOrDefault(id);
    }

    /// <summary>
    /// False also for a query that was already collected.
    /// </summary>
    public bool RemoveTaskTimerQuery(int id)
    {
        lock (writeQueue)
        {
            if (!writeQueue.Remove(id, out var query)) return false;
            query.Release();
            return true;
        }
    }

    /// <summary>
    /// Ids already in executionQueue stay there; the next collection discards them, as their
    /// queries are gone.
    /// </summary>
    public void Stop()
    {
        lock (writeQueue)
        {
            foreach (var query in writeQueue.Values)
                query.Release();
            writeQueue.Clear();
        }
    }

    public void AddExceptionLog(string text)
    {
        lock (exceptionLogLock)
            exceptionLogQueue.Enqueue(text);
    }

    /// <summary>The texts since the last call, or null.</summary>
    public Queue<string>? GetExceptionLogQueue()
    {
        lock (exceptionLogLock)
        {
            if (exceptionLogQueue.Count == 0) return null;
            // The filled queue goes to the caller and a new one takes its place, so the texts can
            // be read without the lock.
            var texts = exceptionLogQueue;
            exceptionLogQueue = new Queue<string>();
            return texts;
        }
    }
}
