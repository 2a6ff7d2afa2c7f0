using System;
using System.Runtime.InteropServices;

namespace Platform.Raylib;

sealed partial class WindowsPresses : PressWatch
{
    const int SwapButton = 23;

    public override void Read(Span<bool> pressed)
    {
        // These are the buttons of the hardware, which left-handed players have swapped.
        var swapped = GetSystemMetrics(SwapButton) != 0;
        pressed[swapped ? 1 : 0] = WentDown(1);
        pressed[swapped ? 0 : 1] = WentDown(2);
        pressed[2] = WentDown(4);
    }

    static bool WentDown(int key) => (GetAsyncKeyState(key) & 1) != 0;

    [LibraryImport("user32")] private static partial short GetAsyncKeyState(int key);
    [LibraryImport("user32")] private static partial int GetSystemMetrics(int which);
}
