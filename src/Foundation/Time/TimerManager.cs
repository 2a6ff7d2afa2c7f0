using System;
using System.Collections.Generic;
using Logger;

namespace ServerShared;

/// <summary>Runs callbacks at times of the <see cref="LocalClock"/>, in milliseconds as <see cref="LocalTimestamp"/> gives them.</summary>
/// <remarks>That clock keeps going while a battle is paused: at the next update all that fell due runs at once.</remarks>
public class TimerManager
{
    const ulong ShortestInterval = 30;

    static TimerManager? instance;

    readonly Dictionary<long, BaseTimer> timers = [];
    readonly MultiMap<ulong, long> TimeId = new();
    readonly Queue<ulong> timeOutTime = new();
    readonly Queue<long> timeOutTimerIds = new();
    long id;
    ulong minTime;

    public static TimerManager Instance => instance ??= new TimerManager();

    /// <summary>A new id with every reading.</summary>
    public long GetId => ++id;

    static ulong Now => LocalTimestamp.GetUnixTimeStamp(LocalClock.Now);

    /// <summary>Forgets the shared manager with all its timers.</summary>
    public static void Reset() => instance = null;

    public long NewOnceTimer(long tillTime, Action<object?>? callback, object? param = null)
    {
        var timer = new OnceTimer(this, callback, param);
        timers.Add(timer.Id, timer);
        AddToTimeId((ulong)tillTime, timer.Id);
        return timer.Id;
    }

    public long NewRepeatedTimer(long time, Action<object?>? callback, object? param = null)
    {
        if ((ulong)time < ShortestInterval) throw new ArgumentException("repeated time < 30");
        var timer = new RepeatedTimer(this, (ulong)time, callback, param) { startTime = Now + (ulong)time };
        timers.Add(timer.Id, timer);
        AddToTimeId(timer.startTime, timer.Id);
        return timer.Id;
    }

    public void AddToTimeId(ulong tillTime, long id)
    {
        TimeId.Add(tillTime, id);
        minTime = Math.Min(minTime, tillTime);
    }

    /// <summary>The entry in the list of due times stays; it is skipped when its time comes.</summary>
    public void Remove(long id) => timers.Remove(id);

    public OnceTimer? GetOnceTimer(long id) => timers.GetValueOrDefault(id) as OnceTimer;

    public RepeatedTimer? GetRepeatedTimer(long id) => timers.GetValueOrDefault(id) as RepeatedTimer;

    /// <summary>Runs what is due. Timers that a callback adds wait for the next update, even when already due.</summary>
    public void Update()
    {
        if (TimeId.Count == 0) return;
        var now = Now;
        if (now < minTime) return;
        foreach (var time in TimeId.GetDictionary().Keys)
        {
            if (time > now)
            {
                minTime = time;
                break;
            }
            timeOutTime.Enqueue(time);
        }
        while (timeOutTime.TryDequeue(out var time))
        {
            foreach (var due in TimeId[time]!)
                timeOutTimerIds.Enqueue(due);
            TimeId.Remove(time);
        }
        while (timeOutTimerIds.TryDequeue(out var due))
            if (timers.TryGetValue(due, out var timer)) timer.Run();
    }

    internal static void Report(BaseTimer timer, Exception error) => PlatformLog.Error($"Timer {timer.Id}: {error}");
}
