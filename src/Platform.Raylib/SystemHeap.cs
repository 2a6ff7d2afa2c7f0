using System;
using System.Runtime.InteropServices;

namespace Platform.Raylib;

/// <summary>
/// Without a graphics card the drawing library takes and gives back memory with every call, and the system's heap shrinks
/// and grows each time: five times the cost of a frame. So the heap keeps what it has.
/// </summary>
static partial class SystemHeap
{
    const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3;

    public static void Keep()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = Set(TrimThreshold, 512 << 20);
            _ = Set(TopPad, 16 << 20);
            _ = Set(MapThreshold, 32 << 20);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException) { }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int Set(int what, int value);
}
