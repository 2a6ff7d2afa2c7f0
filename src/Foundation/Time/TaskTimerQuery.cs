/*
 * Base of the queries that TaskTimerManager delays: OnCall stores the callback, the manager sets
 * id and timer, and PostUpdate passes m_result to the callback on the calling thread. The manager
 * reads the interval once, in Call, so SetInterval does not move a timer that is already running.
 */
using System;
using System.Timers;

namespace ServerShared.Calendar;

public delegate void TaskTimerCallback(object? result);

/// <summary>Work to do after an interval, on the thread that collects it from the <see cref="TaskTimerManager"/>.</summary>
public abstract class TaskTimerQuery(double interval)
{
    protected TaskTimerCallback? m_callback;
    public object? m_result;

    public string? ErrorText { get; set; }

    /// <summary>Milliseconds.</summary>
    public double Interval { get; set; } = interval;

    public Timer? TaskTimer { get; set; }
    public int QueryId { get; set; }

    public void SetInterval(double interval) => Interval = interval;

    public void OnCall(TaskTimerCallback? callback) => m_callback = callback;

    public void PostUpdate() => m_callback?.Invoke(m_result);

    public string ErrorLogText(Exception error) => "\r\nTaskTimer ERROR" + error + "\r\n";

    /// <summary>
    /// May be called repeatedly. An Elapsed event already under way can still arrive afterwards, so
    /// the manager must also drop the id.
    /// </summary>
    internal void Release()
    {
        TaskTimer?.Dispose();
        TaskTimer = null;
    }
}
