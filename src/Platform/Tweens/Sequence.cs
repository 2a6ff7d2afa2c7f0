/*
 * Lays steps on one time line: each Append or Wait starts where Length stands and the tweens and
 * pauses lengthen it. Apply then works through the steps from next on, moving each tween by its
 * own time, and NextPass winds them all back for a repeat.
 */
using System;
using System.Collections.Generic;
using Platform.Core;

namespace Platform.Tweens;

/// <summary>Tweens, pauses and calls one after another. A long frame passes through all that it covers, in order.</summary>
public sealed class Sequence(EngineObject? target = null) : Tween(target, 0)
{
    readonly List<(float Start, Tween? Tween, Action? Call)> steps = [];
    int next;

    public Sequence Append(Tween tween)
    {
        if (float.IsInfinity(tween.TotalLength)) throw new ArgumentException("a step without end", nameof(tween));
        // TweenList drops parts from its own list, so that only the sequence moves them.
        tween.IsPart = true;
        // After a tween of 2 seconds and Wait(1), the next step starts at 3.
        steps.Add((Length, tween, null));
        Length += tween.TotalLength;
        return this;
    }

    public Sequence Append(Action call)
    {
        steps.Add((Length, null, call));
        return this;
    }

    public Sequence Wait(float seconds)
    {
        Length += Math.Max(0, seconds);
        return this;
    }

    internal override void Rewind()
    {
        base.Rewind();
        NextPass();
    }

    private protected override void NextPass()
    {
        next = 0;
        foreach ((_, var tween, _) in steps) tween?.Rewind();
    }

    private protected override void Apply(float time)
    {
        // IsPlaying is asked each time because a call may pause or kill this sequence.
        while (next < steps.Count && steps[next].Start <= time && IsPlaying)
        {
            var (start, tween, call) = steps[next];
            Call(call);
            if (tween?.Target is { IsDestroyed: true }) tween.Kill();
            tween?.MoveTo(time - start);
            // Unfinished: next stays, and the coming frame goes on with this tween.
            if (tween is { IsPlaying: true }) return;
            next++;
        }
    }
}
