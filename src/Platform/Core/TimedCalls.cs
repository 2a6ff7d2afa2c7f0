/*
 * Keeps calls that scripts want made after a span of scaled time. Each Step makes those that are
 * due, earliest first, and equal times in the order they were added.
 */
using System;
using System.Collections.Generic;

namespace Platform.Core;

static class TimedCalls
{
    static readonly List<(Script Owner, Action Call, double Due)> calls = [];

    public static void Add(Script owner, Action call, float seconds) => calls.Add((owner, call, Time.NowExact + seconds - 1e-6));
    public static void Cancel(Script owner) => calls.RemoveAll(c => ReferenceEquals(c.Owner, owner));
    public static void Clear() => calls.Clear();

    // A call may add, cancel or destroy, so each pass looks for the earliest that is due.
    public static void Step()
    {
        // Bounds the pass: a lone call that adds itself again with 0 seconds runs once here, not
        // forever.
        var end = calls.Count;
        while (end-- > 0)
        {
            var next = -1;
            for (var i = 0; i < calls.Count; i++)
                if (calls[i].Due <= Time.NowExact && (next < 0 || calls[i].Due < calls[next].Due)) next = i;
            if (next < 0) return;
            (var owner, var call, _) = calls[next];
            // Taken out before it runs, so a call that throws isn't repeated.
            calls.RemoveAt(next);
            if (!owner) continue;
            try { call(); }
            catch (Exception e) { owner.Report(e); }
        }
    }
}
