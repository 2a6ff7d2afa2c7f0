using System;

namespace ServerShared;

public class RepeatedTimer(TimerManager manager, ulong repeatedTime, Action<object?>? callback, object? param)
    : BaseTimer(manager, callback, param)
{
    readonly ulong repeatedTime = repeatedTime;
    ulong count;

    /// <summary>When it first runs; all later runs keep to the grid that starts here, however late one was.</summary>
    internal ulong startTime;

    public override void Run()
    {
        count++;
        // Before the callback, so that the callback can remove the timer.
        TimerManager.AddToTimeId(startTime + count * repeatedTime, Id);
        try
        {
            Callback?.Invoke(Param);
        }
        catch (Exception error)
        {
            TimerManager.Report(this, error);
        }
    }
}
