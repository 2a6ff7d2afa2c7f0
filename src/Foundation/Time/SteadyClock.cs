using System;
using System.Threading;

namespace ServerShared;

/// <summary>Follows a clock that somebody may set, but never back: timers would wait for as long.</summary>
public sealed class SteadyClock
{
    readonly Lock gate = new();
    DateTime last;
    TimeSpan ahead;

    public DateTime Read(DateTime time)
    {
        lock (gate)
        {
            if (time + ahead < last) ahead = last - time;
            return last = time + ahead;
        }
    }
}
