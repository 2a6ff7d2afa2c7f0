using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace Platform.Raylib;

sealed partial class MacPresses : PressWatch
{
    // The numbers of the events "left, right, other button down".
    static readonly uint[] kinds = [1, 3, 25];

    readonly uint[] counts = Array.ConvertAll(kinds, static k => CGEventSourceCounterForEventType(0, k));

    public override void Read(Queue<Press> presses)
    {
        for (var i = 0; i < kinds.Length; i++)
        {
            var count = CGEventSourceCounterForEventType(0, kinds[i]);
            if (count != counts[i]) presses.Enqueue(new(i, true));
            counts[i] = count;
        }
    }

    [LibraryImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics")]
    private static partial uint CGEventSourceCounterForEventType(int state, uint kind);
}
