using System;
using System.Diagnostics;
using System.Threading;

namespace Platform.Raylib;

/// <summary>Keeps frames from coming faster than wanted and measures how long they take.</summary>
sealed class Pace
{
    readonly Stopwatch clock = Stopwatch.StartNew();
    TimeSpan last;

    /// <summary>Seconds since the last call of <see cref="Next"/>.</summary>
    public float Passed => (float)(clock.Elapsed - last).TotalSeconds;

    /// <returns>Seconds since the last call.</returns>
    public float Next(int framesPerSecond)
    {
        if (framesPerSecond > 0)
        {
            var due = last + TimeSpan.FromSeconds(1.0 / framesPerSecond);
            // Sleeping is only good to a millisecond or two.
            while (due - clock.Elapsed is { Ticks: > 0 } rest)
            {
                if (rest.TotalMilliseconds > 2) Thread.Sleep((int)rest.TotalMilliseconds - 1);
                else Thread.SpinWait(50);
            }
        }
        var now = clock.Elapsed;
        var delta = (float)(now - last).TotalSeconds;
        last = now;
        return delta;
    }
}
