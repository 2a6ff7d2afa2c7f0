using System;
using System.Collections.Generic;
using Platform.Core;
using Platform.Devices;

namespace Platform.Graphics;

/// <summary>All that cameras can show. Things enter when they become active and leave when they cease to be.</summary>
public static class Drawn
{
    static readonly List<IDrawn> all = [];
    static readonly Dictionary<IDrawn, int> places = new(ReferenceEqualityComparer.Instance);

    static Drawn() => FrameLoop.Resetting += () =>
    {
        all.Clear();
        places.Clear();
    };

    public static IReadOnlyList<IDrawn> All => all;

    public static void Add(IDrawn what)
    {
        if (!places.TryAdd(what, all.Count)) return;
        all.Add(what);
        CameraLoop.EnsureStarted();
    }

    /// <summary>Leaves out what cannot be drawn, after one line in the log; it comes back when it is switched on again.</summary>
    internal static void Drop(IDrawn what, Exception e)
    {
        EngineLog.Error($"{what.Transform.Object.Path}: {what.GetType().Name} is no longer drawn: {e}");
        Remove(what);
    }

    public static void Remove(IDrawn what)
    {
        if (!places.Remove(what, out var place)) return;
        var last = all[^1];
        all.RemoveAt(all.Count - 1);
        if (ReferenceEquals(last, what)) return;
        all[place] = last;
        places[last] = place;
    }
}
