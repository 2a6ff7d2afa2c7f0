namespace Platform.Graphics;

using System.Collections.Generic;
using Platform.Objects;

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

    public static void Remove(IDrawn what)
    {
        if (!places.Remove(what, out int place)) return;
        IDrawn last = all[^1];
        all.RemoveAt(all.Count - 1);
        if (ReferenceEquals(last, what)) return;
        all[place] = last;
        places[last] = place;
    }
}
