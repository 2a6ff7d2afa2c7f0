using System;
using System.Runtime.InteropServices;
using Platform.Core;
using Ray = Raylib_cs.Raylib;

namespace Platform.Raylib;

/// <summary>
/// The player's input method. Windows gives letters to it alone, which would keep the game's keys: there it is on only where he writes.
/// Under X11 it is always on.
/// </summary>
sealed unsafe partial class InputMethod
{
    const uint DefaultContext = 16;
    const nuint Escape = 0xff1b;
    /// <summary>Seconds in which the input method may hand back an Escape that it has no use for.</summary>
    const float LongestEcho = 3;

    struct KeyEvent
    {
        public int Type;
        public nuint Serial;
        public int Sent;
        public nint Display;
        public nuint Window, Root, Child, Time;
        public int X, Y, RootX, RootY;
        public uint Held, Code;
        public int IsSameScreen;
        // An event of any kind fits in.
        public fixed long Rest[24];
    }

    /// <summary>It runs beside the game and sees each key first.</summary>
    public static bool IsBetween { get; } = OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("XMODIFIERS") is { Length: > 0 };

    bool isOn = true;
    nint display = -1;
    float echoEnd;

    public void Set(bool on)
    {
        if (on == isOn || !OperatingSystem.IsWindows()) return;
        isOn = on;
        _ = ImmAssociateContextEx((nint)Ray.GetWindowHandle(), 0, on ? DefaultContext : 0);
    }

    /// <summary>
    /// Closes its list of signs. Under X11 that takes an Escape, as anything else would let go of all held keys; the window sees it, too,
    /// so ask <see cref="HasEscape"/> about each.
    /// </summary>
    /// <returns>False where there can't be such a list.</returns>
    public bool Cancel()
    {
        const int press = 2, release = 3;
        if (OperatingSystem.IsWindows())
        {
            const uint composition = 21, cancel = 4;
            var handle = (nint)Ray.GetWindowHandle();
            var context = ImmGetContext(handle);
            _ = ImmNotifyIME(context, composition, cancel, 0);
            _ = ImmReleaseContext(handle, context);
        }
        if (!OperatingSystem.IsLinux()) return true;
        if (!IsBetween || !Ray.IsWindowFocused() || !Open() || XGetInputFocus(display, out var window, out _) == 0 || window <= 1) return false;
        KeyEvent e = new() { Display = display, Window = window, Root = XDefaultRootWindow(display), Code = XKeysymToKeycode(display, Escape), IsSameScreen = 1 };
        foreach (var type in (ReadOnlySpan<int>)[press, release])
        {
            e.Type = type;
            _ = XSendEvent(display, window, 0, 0, &e);
        }
        _ = XSync(display, 0);
        echoEnd = Time.RealNow + LongestEcho;
        return true;
    }

    /// <summary>Whether an Escape is the player's own: after <see cref="Cancel"/> only one that a hand still holds.</summary>
    public bool HasEscape()
    {
        if (Time.RealNow >= echoEnd) return true;
        var held = stackalloc byte[32];
        _ = XQueryKeymap(display, held);
        var place = XKeysymToKeycode(display, Escape);
        return (held[place / 8] >> place % 8 & 1) != 0;
    }

    /// <summary>Whether Alt may really be down: after Alt and Tab without another window to go to, nobody tells that it went up.</summary>
    public bool HasAlt()
    {
        // On many layouts the right Alt is a key of its own kind, AltGr.
        const uint left = 1 << 3, right = 1 << 7;
        return !Open() || XQueryPointer(display, XDefaultRootWindow(display), out _, out _, out _, out _, out _, out _, out var held) == 0 || (held & (left | right)) != 0;
    }

    bool Open()
    {
        if (display == -1) display = OperatingSystem.IsLinux() ? XOpenDisplay(0) : 0;
        return display != 0;
    }

    [LibraryImport("imm32")] private static partial int ImmAssociateContextEx(nint window, nint context, uint flags);
    [LibraryImport("imm32")] private static partial nint ImmGetContext(nint window);
    [LibraryImport("imm32")] private static partial int ImmNotifyIME(nint context, uint subject, uint action, uint value);
    [LibraryImport("imm32")] private static partial int ImmReleaseContext(nint window, nint context);
    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial nuint XDefaultRootWindow(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XGetInputFocus(nint display, out nuint window, out int revert);
    [LibraryImport("libX11.so.6")] private static partial byte XKeysymToKeycode(nint display, nuint sign);
    [LibraryImport("libX11.so.6")] private static partial int XSendEvent(nint display, nuint window, int propagates, nint mask, KeyEvent* e);
    [LibraryImport("libX11.so.6")] private static partial int XQueryKeymap(nint display, byte* held);
    [LibraryImport("libX11.so.6")] private static partial int XSync(nint display, int discards);
    [LibraryImport("libX11.so.6")]
    private static partial int XQueryPointer(nint display, nuint window, out nuint root, out nuint child, out int x, out int y, out int windowX, out int windowY, out uint held);
}
