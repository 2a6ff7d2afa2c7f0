using System;

namespace Platform.Raylib;

/// <summary>
/// Tells which mouse buttons went down since it was last asked. The window library knows only whether one is down now, and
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

    /// <param name="pressed">Left, right, middle; sets those that went down.</param>
    public abstract void Read(Span<bool> pressed);
    public virtual void Dispose() { }
}
