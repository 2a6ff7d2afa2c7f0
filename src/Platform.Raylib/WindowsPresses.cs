using System.Collections.Generic;
using System.Runtime.InteropServices;
using Platform.Devices;

namespace Platform.Raylib;

sealed partial class WindowsPresses : PressWatch
{
    const int SwapButton = 23;

    public override void Read(Queue<Press> presses)
    {
        // These are the buttons of the hardware, which left-handed players have swapped.
        var swapped = GetSystemMetrics(SwapButton) != 0;
        Ask(1, swapped ? 1 : 0, presses);
        Ask(2, swapped ? 0 : 1, presses);
        Ask(4, 2, presses);
    }

    // The lowest bit tells that the button went down since the last question, the sign that it is down now.
    static void Ask(int key, int button, Queue<Press> presses)
    {
        var state = GetAsyncKeyState(key);
        if ((state & 1) != 0) Add(presses, button, isDownNow: state < 0);
    }

    [LibraryImport("user32")] private static partial short GetAsyncKeyState(int key);
    [LibraryImport("user32")] private static partial int GetSystemMetrics(int which);
}
