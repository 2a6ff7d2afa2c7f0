using System;

namespace ServerShared;

public class OnceTimer(TimerManager manager, Action<object?>? callback, object? param)
    : BaseTimer(manager, callback, param)
{
    /// <remarks>A timer whose callback fails stays registered, but never runs again.</remarks>
    public override void Run()
    {
        try
        {
            Callback!(Param);
        }
        catch (Exception error)
        {
            TimerManager.Report(this, error);
            return;
        }
        TimerManager.Remove(Id);
    }
}
