using System;
using System.Collections.Generic;
using Platform.Core;
using Platform.Maths;

namespace Platform.Interface;

/// <summary>Leads graphics from one tint to the next.</summary>
static class TintFades
{
    public const float Length = 0.1f;

    static readonly List<(Graphic Graphic, Color From, Color To, float Start)> running = [];

    static TintFades()
    {
        FrameLoop.Add(FramePhase.Tweens, Step);
        FrameLoop.Resetting += running.Clear;
    }

    public static void Begin(Graphic graphic, Color to, bool atOnce)
    {
        for (var i = running.Count - 1; i >= 0; i--)
        {
            if (!ReferenceEquals(running[i].Graphic, graphic)) continue;
            // Who asks for the same tint in each picture would never see it.
            if (!atOnce && running[i].To == to) return;
            running.RemoveAt(i);
        }
        if (atOnce) graphic.Tint = to;
        else if (graphic.Tint != to) running.Add((graphic, graphic.Tint, to, Time.RealNow));
    }

    // In real time: a paused game still has a lively interface.
    static void Step()
    {
        for (var i = running.Count - 1; i >= 0; i--)
        {
            (var graphic, var from, var to, var start) = running[i];
            var share = Math.Min(1, (Time.RealNow - start) / Length);
            if (graphic) graphic.Tint = Color.Lerp(from, to, share);
            if (share >= 1 || !graphic) running.RemoveAt(i);
        }
    }
}
