/*
 * Base of the timers that a TimerManager runs: the constructor draws a fresh id from the manager,
 * and Run does nothing unless a subclass overrides it.
 */
using System;

namespace ServerShared;

public class BaseTimer
{
    public BaseTimer(TimerManager manager, Action<object?>? callback, object? param)
    {
        Param = param;
        Callback = callback;
        TimerManager = manager;
        Id = manager.GetId;
    }

    public object? Param { get; set; }
    public Action<object?>? Callback { get; set; }
    public TimerManager TimerManager { get; set; }
    public long Id { get; set; }

    public virtual void Run() { }
}
