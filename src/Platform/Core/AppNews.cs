/*
 * Passes the app's pause, low memory and end on to the running scripts; Guard keeps one script's
 * exception from the others.
 */
using System;
using Platform.Devices;

namespace Platform.Core;

/// <summary>Tells the running scripts what happens to the program.</summary>
static class AppNews
{
    /// <summary>
    /// Call it once: a second call would make each hook run twice.
    /// </summary>
    public static void Listen()
    {
        App.Paused += paused => Tell(s => s.OnAppPause(paused));
        App.MemoryRanLow += static () => Tell(static s => s.OnLowMemory());
        App.Ended += static () => Tell(static s => s.OnAppQuit());
    }

    static void Tell(Action<Script> hook)
    {
        foreach (var script in Objects.FindComponents<Script>())
            if (script.IsRunning) script.Guard(c => hook((Script)c));
    }
}
