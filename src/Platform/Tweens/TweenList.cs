using System.Collections.Generic;
using Platform.Core;

namespace Platform.Tweens;

/// <summary>Runs the playing tweens once a frame, in the order in which they were started. Paused ones wait among them.</summary>
static class TweenList
{
    static readonly List<Tween> playing = [];
    static readonly HashSet<Tween> listed = [];

    static TweenList()
    {
        FrameLoop.Add(FramePhase.Tweens, Step);
        FrameLoop.Resetting += () =>
        {
            playing.Clear();
            listed.Clear();
        };
    }

    public static int Count => playing.Count;

    public static void Add(Tween tween)
    {
        if (listed.Add(tween)) playing.Add(tween);
    }

    public static void KillAll(EngineObject target, bool complete)
    {
        for (var i = 0; i < playing.Count; i++)
            if (ReferenceEquals(playing[i].Target, target) || playing[i].Target is Component c && ReferenceEquals(c.Object, (target as Component)?.Object ?? target))
                playing[i].Kill(complete);
    }

    static void Step()
    {
        int end = playing.Count, kept = 0;
        for (var i = 0; i < end; i++)
        {
            var tween = playing[i];
            // Reads as none once destroyed, but was there.
            if (tween.Target is { IsDestroyed: true }) tween.Kill();
            // Made in this frame: no time has passed for it.
            if (tween.IsPlaying && !tween.IsPart) tween.Advance(tween.BornInFrame == Time.FrameCount ? 0 : tween.IsUnscaled ? Time.UnscaledDelta : Time.Delta);
            if ((tween.IsPlaying || tween.IsPaused) && !tween.IsPart) playing[kept++] = tween;
            else listed.Remove(tween);
        }
        if (kept < end) playing.RemoveRange(kept, end - kept);
    }
}
