using System;
using System.Runtime.InteropServices;

namespace Platform.Raylib;

/// <summary>Listens to the pointer on a connection of its own.</summary>
sealed unsafe partial class X11Presses : PressWatch
{
    const int AllMasters = 1, RawPress = 15, GenericEvent = 35;
    // In the data of a raw event, where pointers have eight bytes.
    const int ButtonPlace = 56;

    struct Mask
    {
        public int Device, Length;
        public byte* Bits;
    }

    struct Event
    {
        public int Type;
        public nuint Serial;
        public int Sent;
        public nint Display;
        public int Extension, Kind;
        public uint Cookie;
        public byte* Data;
        // An event of any kind fits in.
        public fixed long Rest[24];
    }

    readonly nint display;
    readonly int extension;

    X11Presses(nint display, int extension) => (this.display, this.extension) = (display, extension);

    public static X11Presses? TryOpen()
    {
        var display = XOpenDisplay(0);
        if (display == 0) return null;
        // From this version on they come while another window holds the pointer, too.
        int major = 2, minor = 1;
        if (XQueryExtension(display, "XInputExtension", out var extension, out _, out _) == 0 || XIQueryVersion(display, ref major, ref minor) != 0)
        {
            _ = XCloseDisplay(display);
            return null;
        }
        var bits = stackalloc byte[] { 0, 1 << (RawPress - 8) };
        Mask mask = new() { Device = AllMasters, Length = 2, Bits = bits };
        _ = XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
        _ = XFlush(display);
        return new(display, extension);
    }

    public override void Read(Span<bool> pressed)
    {
        Event e;
        while (XPending(display) > 0)
        {
            _ = XNextEvent(display, &e);
            if (e.Type != GenericEvent || e.Extension != extension || XGetEventData(display, &e) == 0) continue;
            if (e.Kind == RawPress) Press(*(int*)(e.Data + ButtonPlace), pressed);
            XFreeEventData(display, &e);
        }
    }

    public override void Dispose() => _ = XCloseDisplay(display);

    // The number is that of the hardware; the player may have given it another meaning.
    void Press(int button, Span<bool> pressed)
    {
        var meaning = stackalloc byte[32];
        if (button < 1 || button > Math.Min(32, XGetPointerMapping(display, meaning, 32))) return;
        if (meaning[button - 1] is >= 1 and <= 3 and var b) pressed[b switch { 1 => 0, 3 => 1, _ => 2 }] = true;
    }

    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial int XCloseDisplay(nint display);
    [LibraryImport("libX11.so.6")] private static partial nuint XDefaultRootWindow(nint display);
    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);
    [LibraryImport("libX11.so.6")] private static partial int XFlush(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XPending(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XNextEvent(nint display, Event* e);
    [LibraryImport("libX11.so.6")] private static partial int XGetEventData(nint display, Event* e);
    [LibraryImport("libX11.so.6")] private static partial void XFreeEventData(nint display, Event* e);
    [LibraryImport("libX11.so.6")] private static partial int XGetPointerMapping(nint display, byte* map, int length);
    [LibraryImport("libXi.so.6")] private static partial int XIQueryVersion(nint display, ref int major, ref int minor);
    [LibraryImport("libXi.so.6")] private static partial int XISelectEvents(nint display, nuint window, Mask* masks, int count);
}
