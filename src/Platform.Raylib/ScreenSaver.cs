/*
 * Asks the system once to leave the screen lit: through a thread flag on Windows, a helper process
 * on macOS and an X11 extension elsewhere. Nothing here takes the request back; it ends with the
 * thread, process or connection it hangs on. A missing library, function or helper is passed over
 * in silence.
 */
using System;
using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Platform.Raylib;

/// <summary>Keeps the system from darkening the screen while the program runs.</summary>
static partial class ScreenSaver
{
    const uint Continuous = 0x80000000, DisplayRequired = 2;

    static bool isStopped;

    public static void Stop()
    {
        if (isStopped) return;
        // Set before the attempt, so one that fails is not repeated.
        isStopped = true;
        try
        {
            // Continuous makes the request outlast this call. On macOS the helper watches our
            // process id and quits when we do; Dispose lets go of the handle only.
            if (OperatingSystem.IsWindows()) _ = SetThreadExecutionState(Continuous | DisplayRequired);
            else if (OperatingSystem.IsMacOS()) Process.Start("caffeinate", ["-d", "-w", $"{Environment.ProcessId}"]).Dispose();
            else StopX11();
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException or Win32Exception) { }
    }

    // It holds as long as the connection, which ends with the program.
    static void StopX11()
    {
        var display = XOpenDisplay(0);
        if (display == 0) return;
        XScreenSaverSuspend(display, 1);
        // The request waits in a buffer, and no later call on this connection would send it.
        _ = XFlush(display);
    }

    [LibraryImport("kernel32")] private static partial uint SetThreadExecutionState(uint state);
    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial int XFlush(nint display);
    [LibraryImport("libXss.so.1")] private static partial void XScreenSaverSuspend(nint display, int on);
}
