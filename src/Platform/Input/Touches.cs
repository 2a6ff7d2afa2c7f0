/*
 * Rebuilds the list of touches whenever the input phase runs. Step gathers the fingers now down
 * and compares them with the previous list, copied to before, to settle phase and movement;
 * fingers that are missing now stay for one more frame as lifted.
 */
using System.Collections.Generic;
using Platform.Core;
using Platform.Devices;

namespace Platform.Input;

/// <summary>The fingers on the screen. Without a touch screen the held left mouse button is one.</summary>
public static class Touches
{
    static readonly List<Touch> all = [], before = [];
    static readonly List<RawTouch> raw = [];

    static Touches()
    {
        FrameLoop.Add(FramePhase.Input, Step);
        FrameLoop.Resetting += all.Clear;
    }

    /// <summary>Also those that were lifted in this frame.</summary>
    public static IReadOnlyList<Touch> All => all;
    public static int Count => all.Count;

    static void Step()
    {
        var input = Screen.Input;
        raw.Clear();
        for (var i = 0; i < input.Touches.Count; i++) raw.Add(input.Touches[i]);
        if (raw.Count == 0 && input.IsHeld(0)) raw.Add(new RawTouch(0, input.Mouse));

        before.Clear();
        before.AddRange(all);
        all.Clear();
        foreach (var touch in raw)
        {
            var known = Find(touch.Finger);
            var delta = known < 0 ? default : touch.Position - before[known].Position;
            // A finger that goes from (10, 10) to (13, 10) gets a movement of (3, 0) and Moved; a
            // new one starts with zero.
            var phase = known < 0 ? TouchPhase.Began : delta == default ? TouchPhase.Stationary : TouchPhase.Moved;
            all.Add(new Touch(touch.Finger, phase, touch.Position, delta));
        }
        // Entries that had already ended are skipped, so a lift shows in one frame only.
        foreach (var gone in before)
            if (gone.Phase < TouchPhase.Ended && !IsHeld(gone.Finger))
                all.Add(gone with { Phase = Screen.Window.HasFocus ? TouchPhase.Ended : TouchPhase.Cancelled, Delta = default });
    }

    /// <summary>
    /// Ended entries don't count, so a finger number used again at once begins anew.
    /// </summary>
    static int Find(int finger)
    {
        for (var i = 0; i < before.Count; i++)
            if (before[i].Finger == finger && before[i].Phase < TouchPhase.Ended) return i;
        return -1;
    }

    static bool IsHeld(int finger)
    {
        foreach (var touch in raw)
            if (touch.Finger == finger) return true;
        return false;
    }
}
