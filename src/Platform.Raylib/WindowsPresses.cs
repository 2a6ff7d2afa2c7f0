using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace Platform.Raylib;

sealed partial class WindowsPresses : PressWatch
{
    const int SwapButton = 23;

    public override void Read(Queue<Press> presses)
    {
        // These are the buttons of the hardware, which left-handed players have swapped.
        var swapped = GetSystemMetrics(SwapButton) != 0;
        if (WentDown(1)) presses.Enqueue(new(swapped ? 1 : 0, true));
        if (WentDown(2)) presses.Enqueue(new(swapped ? 0 : 1, true));
        if (WentDown(4)) presses.Enqueue(new(2, true));
    }

    static bool WentDown(int key) => (GetAsyncKeyState(key) & 1) != 0;

    [LibraryImport("user32")] private static partial short GetAsyncKeyState(int key);
    [LibraryImport("user32")] private static partial int GetSystemMetrics(int which);
}
