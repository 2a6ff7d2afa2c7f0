/*
 * Collects mouse presses and releases from X11 as they happen. TryOpen sets up a connection and
 * asks for raw button events, then the constructor starts a thread that runs Listen. Listen passes
 * each event to Hear, which translates the button, asks for the pointer's place and queues the
 * result; Read empties that queue on the caller's side. Once the thread runs, it alone uses the
 * connection, and it also closes it.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Threading;
using Platform.Devices;

namespace Platform.Raylib;

/// <summary>
/// Listens to the pointer on a connection and a thread of its own: it asks at once where the pointer is, as the hand has moved
/// on by the next picture of a slow machine.
/// </summary>
sealed unsafe partial class X11Presses : PressWatch
{
    const int AllMasters = 1, RawPress = 15, RawRelease = 16, GenericEvent = 35;
    // In the data of a raw event, where pointers have eight bytes.
    const int ButtonPlace = 56;

    /// <summary>
    /// Handed to the X library by address, as are the two structs below, so order and types of the
    /// fields must stay as the native side lays them out.
    /// </summary>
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

    struct Poll
    {
        public int File;
        public short Events, Happened;
    }

    readonly nint display;
    readonly int extension;
    /// <summary>
    /// The only way from the listening thread to Read, hence a queue that both may use at once.
    /// </summary>
    readonly ConcurrentQueue<Press> heard = new();
    volatile bool isOver;

    X11Presses(nint display, int extension)
    {
        (this.display, this.extension) = (display, extension);
        // Must come last, as Listen reads both fields at once. A background thread does not keep
        // the program alive.
        new Thread(Listen) { IsBackground = true, Name = "Mouse buttons" }.Start();
    }

    public static X11Presses? TryOpen()
    {
        // Must precede the other Xlib calls, as the connection is opened on one thread and used on
        // another.
        _ = XInitThreads();
        var display = XOpenDisplay(0);
        if (display == 0) return null;
        // From this version on they come while another window holds the pointer, too.
        int major = 2, minor = 1;
        // The extension's number is kept, since Listen knows its events by it. A version answer
        // other than 0 means failure.
        if (XQueryExtension(display, "XInputExtension", out var extension, out _, out _) == 0 || XIQueryVersion(display, ref major, ref minor) != 0)
        {
            _ = XCloseDisplay(display);
            return null;
        }
        // Event n has bit n % 8 of byte n / 8: 15 is bit 7 of byte 1, which is 128, and 16 is bit
        // 0 of byte 2. Hence three bytes.
        var bits = stackalloc byte[] { 0, 1 << (RawPress - 8), 1 << (RawRelease - 16) };
        Mask mask = new() { Device = AllMasters, Length = 3, Bits = bits };
        _ = XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
        _ = XFlush(display);
        return new(display, extension);
    }

    public override void Read(Queue<Press> presses)
    {
        while (heard.TryDequeue(out var press)) presses.Enqueue(press);
    }

    /// <summary>
    /// Only raises a flag and returns; the thread sees it once its events are handled, after a wait
    /// of up to 200 milliseconds.
    /// </summary>
    public override void Dispose() => isOver = true;

    void Listen()
    {
        const short readable = 1;
        Poll poll = new() { File = XConnectionNumber(display), Events = readable };
        Event e;
        while (!isOver)
        {
            // Xlib may already have read events into its own queue, where waiting on the
            // connection would not notice them. So the queue is emptied before each wait.
            while (XPending(display) > 0)
            {
                _ = XNextEvent(display, &e);
                // Data is filled only by XGetEventData, and only when that succeeds is there
                // something to free.
                if (e.Type != GenericEvent || e.Extension != extension || XGetEventData(display, &e) == 0) continue;
                // The button's number is copied out here, before the data is freed.
                Hear(*(int*)(e.Data + ButtonPlace), e.Kind == RawPress);
                XFreeEventData(display, &e);
            }
            // Wakes when something arrives, or after 200 milliseconds to look at isOver again.
            _ = WaitFor(&poll, 1, 200);
        }
        _ = XCloseDisplay(display);
    }

    // The number is that of the hardware; the player may have given it another meaning.
    void Hear(int button, bool isDown)
    {
        var meaning = stackalloc byte[32];
        // The mapping is asked for at each event, so a change counts at once. It may report more
        // buttons than the 32 entries hold, hence the Min. Meanings beyond 3, such as the wheel,
        // and 0 for a disabled button are dropped.
        if (button < 1 || button > Math.Min(32, XGetPointerMapping(display, meaning, 32)) || meaning[button - 1] is not (>= 1 and <= 3 and var b)) return;
        _ = XQueryPointer(display, XDefaultRootWindow(display), out _, out _, out var x, out var y, out _, out _, out _);
        // X counts left, middle, right as 1, 2, 3, while a Press has 0, 2, 1. With a left-handed
        // mapping of 3, 2, 1, hardware button 1 means 3 and is queued as 1. The place is relative
        // to the root window, not to ours.
        heard.Enqueue(new(b switch { 1 => 0, 3 => 1, _ => 2 }, isDown, new(x, y)));
    }

    [LibraryImport("libX11.so.6")] private static partial int XInitThreads();
    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial int XCloseDisplay(nint display);
    [LibraryImport("libX11.so.6")] private static partial nuint XDefaultRootWindow(nint display);
    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);
    [LibraryImport("libX11.so.6")] private static partial int XFlush(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XConnectionNumber(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XPending(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XNextEvent(nint display, Event* e);
    [LibraryImport("libX11.so.6")] private static partial int XGetEventData(nint display, Event* e);
    [LibraryImport("libX11.so.6")] private static partial void XFreeEventData(nint display, Event* e);
    [LibraryImport("libX11.so.6")] private static partial int XGetPointerMapping(nint display, byte* map, int length);
    [LibraryImport("libX11.so.6")]
    private static partial int XQueryPointer(nint display, nuint window, out nuint root, out nuint child, out int x, out int y, out int windowX, out int windowY, out uint held);
    [LibraryImport("libc", EntryPoint = "poll")] private static partial int WaitFor(Poll* files, nuint count, int milliseconds);
    [LibraryImport("libXi.so.6")] private static partial int XIQueryVersion(nint display, ref int major, ref int minor);
    [LibraryImport("libXi.so.6")] private static partial int XISelectEvents(nint display, nuint window, Mask* masks, int count);
}
