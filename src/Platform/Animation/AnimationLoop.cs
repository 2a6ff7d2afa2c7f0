using System;
using System.Collections.Generic;
using Platform.Core;
using Platform.Devices;

namespace Platform.Animation;

/// <summary>Poses all running animators, once a frame, in the order in which they began.</summary>
static class AnimationLoop
{
    static readonly List<AnimController?> all = [];

    static AnimationLoop()
    {
        FrameLoop.Add(FramePhase.Animation, Step);
        FrameLoop.Resetting += all.Clear;
    }

    public static void Add(AnimController a) => all.Add(a);

    // A gap, because events may remove what is being walked.
    public static void Remove(AnimController a)
    {
        var at = all.IndexOf(a);
        if (at >= 0) all[at] = null;
    }

    static void Step()
    {
        int end = all.Count, kept = 0;
        for (var i = 0; i < end; i++)
        {
            if (all[i] is not { } a) continue;
            try { a.Step(); }
            catch (Exception e) { EngineLog.Error($"{a.Object.Path}: {e}"); }
        }
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i] is { } a) all[kept++] = a;
        }
        all.RemoveRange(kept, all.Count - kept);
    }
}
