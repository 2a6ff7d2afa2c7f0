using System;
using System.Collections.Generic;
using Platform.Devices;

namespace Platform.Raylib;

/// <summary>
/// Tells what the mouse buttons did since it was last asked. The window library knows only whether one is down now, and
/// so misses a click that is over before the frame is.
/// </summary>
abstract class PressWatch : IDisposable
{
    /// <returns>None where the system does not tell; short clicks are then lost.</returns>
    public static PressWatch? Start()
    {
        try
        {
            return OperatingSystem.IsWindows() ? new WindowsPresses() : OperatingSystem.IsMacOS() ? new MacPresses() : X11Presses.TryOpen();
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException) { return null; }
    }

    /// <param name="presses">In their order. The end of the last one may be missing.</param>
    public abstract void Read(Queue<Press> presses);
    public virtual void Dispose() { }

    /// <summary>For systems that tell only that a button went down: it was up before, and may be up again.</summary>
    protected static void Add(Queue<Press> presses, int button, bool isDownNow)
    {
        presses.Enqueue(new(button, false));
        presses.Enqueue(new(button, true));
        if (!isDownNow) presses.Enqueue(new(button, false));
    }
}
