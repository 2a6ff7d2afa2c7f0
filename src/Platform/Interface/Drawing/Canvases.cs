/*
 * Keeps the running canvases and sorts those with their own drawing order when someone next asks
 * for them. Add, Remove and MarkSorting only set a flag, and reading Drawn does the work. Rebuild
 * brings the drawings up to date, after which DrawOnScreen shows the ones that lie on the window.
 */
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using Platform.Text;

namespace Platform.Interface;

/// <summary>All running canvases, in the order in which they are drawn.</summary>
static class Canvases
{
    static readonly List<Canvas> all = [], drawn = [];
    static bool unsorted;
    static int glyphs;

    static Canvases()
    {
        CameraLoop.Finished += DrawOnScreen;
        FrameLoop.Resetting += () =>
        {
            all.Clear();
            drawn.Clear();
        };
    }

    /// <summary>Those with a drawing order of their own; later ones lie above.</summary>
    public static List<Canvas> Drawn
    {
        get
        {
            if (unsorted) Sort();
            return drawn;
        }
    }

    public static void Add(Canvas canvas)
    {
        CanvasUpdates.EnsureStarted();
        CameraLoop.EnsureStarted();
        InterfaceEvents.EnsureStarted();
        all.Add(canvas);
        unsorted = true;
    }

    public static void Remove(Canvas canvas)
    {
        all.Remove(canvas);
        unsorted = true;
    }

    public static void MarkSorting() => unsorted = true;

    /// <summary>The canvas that draws the object, and all canvases below it.</summary>
    public static void MarkAround(Transform transform)
    {
        Canvas.Above(transform)?.MarkOrder();
        foreach (var canvas in all)
            if (canvas.Transform.IsUnder(transform)) canvas.MarkOrder();
    }

    public static void MarkAllText()
    {
        foreach (var canvas in all) canvas.Drawing!.MarkText();
    }

    public static void Fit()
    {
        for (var i = 0; i < all.Count; i++) all[i].Fit();
    }

    public static void Rebuild()
    {
        // Clearing comes before the comparison, so that a new generation is noticed in the same
        // call and text is built anew before it is joined.
        GlyphAtlas.ClearIfFull();
        if (glyphs != GlyphAtlas.Generation) MarkAllText();
        glyphs = GlyphAtlas.Generation;
        foreach (var canvas in Drawn) canvas.Drawing!.Rebuild();
    }

    // What lies directly on the window. Its units are pixels from the lower left corner.
    static void DrawOnScreen(Painter painter)
    {
        var isSet = false;
        foreach (var canvas in Drawn)
        {
            if (canvas.Root.Mode != CanvasMode.Screen) continue;
            // Set once, and only if there is something to draw. It maps pixels to -1 to 1: at a
            // width of 800, x = 400 becomes 400 * 2 / 800 - 1 = 0.
            if (!isSet) painter.SetView(Matrix4x4.CreateScale(2f / Screen.Width, 2f / Screen.Height, 0) * Matrix4x4.CreateTranslation(-1, -1, 0), default);
            isSet = true;
            canvas.Drawing!.Draw(painter);
        }
    }

    static void Sort()
    {
        unsorted = false;
        drawn.Clear();
        // The others are collected by the canvas around them and would be drawn twice.
        foreach (var canvas in all)
            if (canvas.OverrideSorting || canvas.IsRoot) drawn.Add(canvas);
        drawn.Sort(Compare);
    }

    static int Compare(Canvas a, Canvas b)
    {
        // The root's depth decides first, so a high order in a lower root never rises above a
        // higher root. The hierarchy settles ties, which List.Sort alone would leave in any order.
        var result = a.Root.Depth.CompareTo(b.Root.Depth);
        if (result == 0) result = a.SortingOrder.CompareTo(b.SortingOrder);
        return result != 0 ? result : HierarchyOrder.Compare(a.Transform, b.Transform);
    }
}
