using System;
using System.Collections.Generic;
using System.Numerics;

namespace Platform.Raylib;

/// <param name="Button">0 left, 1 right, 2 middle.</param>
/// <param name="Place">Pixels from the top left of the whole screen, where the system tells it.</param>
readonly record struct Press(int Button, bool IsDown, Vector2? Place = null);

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

    /// <param name="presses">In their order; not every system tells when a button goes up.</param>
    public abstract void Read(Queue<Press> presses);
    public virtual void Dispose() { }
}
