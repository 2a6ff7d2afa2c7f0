using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using Platform.Core;
using Platform.Devices;

namespace Platform.Interface;

/// <summary>
/// The queue of what must be laid out again. Once a frame, after the late updates, all waiting elements go through the three
/// phases together, parents first; then the canvases renew the meshes that changed.
/// </summary>
public static class CanvasUpdates
{
    static readonly List<ICanvasElement> waiting = [], done = [];
    static readonly HashSet<object> marked = [];
    static readonly List<(int Depth, int Place, ICanvasElement Element)> running = [];

    static CanvasUpdates()
    {
        FrameLoop.Add(FramePhase.Layout, Layout);
        FrameLoop.Add(FramePhase.Rebuild, Rebuild);
        FrameLoop.Resetting += Reset;
    }

    /// <summary>Layout is running: what changes now has been asked for by it.</summary>
    public static bool IsRebuilding { get; private set; }

    /// <summary>For the next pass; while one is running, for the one after it.</summary>
    public static void Register(ICanvasElement element)
    {
        if (marked.Add(element)) waiting.Add(element);
    }

    public static void Unregister(ICanvasElement element)
    {
        if (marked.Remove(element)) waiting.Remove(element);
    }

    /// <summary>Something about the rectangle changed that whoever lays it out wants to know.</summary>
    public static void MarkLayout(RectTransform rect)
    {
        if (LayoutRoot(rect) is { } root && marked.Add(root)) waiting.Add(new LayoutPass(root));
    }

    /// <summary>Lays out one rectangle and what is below it before this returns.</summary>
    public static void RebuildNow(RectTransform rect) => new LayoutPass(rect).Rebuild(CanvasPhase.Layout);

    /// <summary>Does now what would have come at the end of the frame.</summary>
    public static void ForceUpdate()
    {
        if (IsRebuilding) return;
        Layout();
        Rebuild();
    }

    internal static void EnsureStarted() => RuntimeHelpers.RunClassConstructor(typeof(CanvasUpdates).TypeHandle);

    static void Layout()
    {
        Canvases.Fit();
        if (waiting.Count == 0) return;
        IsRebuilding = true;
        foreach (var element in waiting)
            if (!element.IsDestroyed) running.Add((Depth(element.Transform), running.Count, element));
        waiting.Clear();
        marked.Clear();
        running.Sort();
        for (var phase = CanvasPhase.BeforeLayout; phase <= CanvasPhase.AfterLayout; phase++)
            foreach ((_, _, var element) in running)
                if (!element.IsDestroyed) Try(element, phase);
        IsRebuilding = false;
        foreach ((_, _, var element) in running)
        {
            if (!element.IsDestroyed) element.LayoutComplete();
            done.Add(element);
        }
        running.Clear();
    }

    static void Rebuild()
    {
        Canvases.Rebuild();
        foreach (var element in done)
            if (!element.IsDestroyed) element.GraphicUpdateComplete();
        done.Clear();
    }

    static void Try(ICanvasElement element, CanvasPhase phase)
    {
        try { element.Rebuild(phase); }
        catch (Exception e) { EngineLog.Error($"{element.Transform.Object.Path}: layout: {e}"); }
    }

    // The highest rectangle whose size or children may change along with this one; none when nobody lays anything out here.
    static RectTransform? LayoutRoot(RectTransform rect)
    {
        var root = rect;
        while (root.Parent is RectTransform parent && Controls(parent, false)) root = parent;
        return ReferenceEquals(root, rect) && !Controls(rect, true) ? null : root;
    }

    static bool Controls(RectTransform rect, bool itself)
    {
        var components = rect.Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is ILayoutController and var c && components[i].IsRunning && (itself || c is not ILayoutSelfController)) return true;
        return false;
    }

    static int Depth(Transform transform)
    {
        var depth = 0;
        for (var t = transform.Parent; t is not null; t = t.Parent) depth++;
        return depth;
    }

    static void Reset()
    {
        waiting.Clear();
        marked.Clear();
        running.Clear();
        done.Clear();
        IsRebuilding = false;
    }
}
