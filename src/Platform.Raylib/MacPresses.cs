/*
 * Finds mouse clicks on macOS by comparing the system's running count of button-down events with
 * the count at the previous Read, so a click that is over between two reads still shows. One index
 * ties together kinds, counts and the button number.
 */
using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using Platform.Devices;

namespace Platform.Raylib;

sealed partial class MacPresses : PressWatch
{
    const string Library = "/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics";

    // The numbers of the events "left, right, other button down".
    static readonly uint[] kinds = [1, 3, 25];

    /// <summary>
    /// Starting from the present counts keeps earlier clicks out of the first Read.
    /// </summary>
    readonly uint[] counts = Array.ConvertAll(kinds, static k => CGEventSourceCounterForEventType(0, k));

    public override void Read(Queue<Press> presses)
    {
        for (var i = 0; i < kinds.Length; i++)
        {
            var count = CGEventSourceCounterForEventType(0, kinds[i]);
            // Testing for a difference, not for growth, still works when the counter wraps to 0.
            if (count != counts[i]) Add(presses, i, isDownNow: CGEventSourceButtonState(0, (uint)i) != 0);
            counts[i] = count;
        }
    }

    [LibraryImport(Library)] private static partial uint CGEventSourceCounterForEventType(int state, uint kind);
    [LibraryImport(Library)] private static partial byte CGEventSourceButtonState(int state, uint button);
}
