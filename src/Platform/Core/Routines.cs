/*
 * Holds the running routines in starting order and steps those that are due, with ordinary waits
 * and end-of-frame waits in separate walks.
 */
using System.Collections.Generic;

namespace Platform.Core;

static class Routines
{
    static readonly List<Routine> all = [];

    public static bool AtEndOfFrame { get; private set; }

    public static void Begin(Routine routine)
    {
        all.Add(routine);
        routine.Step();
    }

    public static void Step() => Walk(false);

    public static void StepEndOfFrame()
    {
        AtEndOfFrame = true;
        Walk(true);
        AtEndOfFrame = false;
    }

    public static void Clear() => all.Clear();

    static void Walk(bool atEnd)
    {
        // A routine begun during the walk lands behind end and waits for the next walk; survivors
        // slide down over finished ones and keep their order.
        int end = all.Count, kept = 0;
        for (var i = 0; i < end; i++)
        {
            var routine = all[i];
            if (!routine.Done && routine.WaitsForEndOfFrame == atEnd && routine.IsDue) routine.Step();
            if (!routine.Done) all[kept++] = routine;
        }
        if (kept < end) all.RemoveRange(kept, end - kept);
    }
}
