/*
 * Gathers what one camera draws and puts it in order. Collect empties the list, notes the camera's
 * place and direction, and lets each thing in Drawn on a visible layer call Add, which needs both
 * for the distance; then it sorts. Entries is a view into the list's own memory, so it must be
 * read before the next Collect.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform.Core;

namespace Platform.Graphics;

/// <summary>
/// What one camera draws, in order. In the world solid things come first, those of one shader together, then clear ones
/// by sorting order, queue and distance. A camera without perspective draws pictures: sorting order, then hierarchy.
/// </summary>
public sealed class DrawList
{
    public const int FirstTransparent = 2500;

    static readonly Comparison<DrawEntry> inWorld = CompareInWorld, inPicture = CompareInPicture;

    readonly List<DrawEntry> entries = [];
    Vector3 eye, forward;

    internal ReadOnlySpan<DrawEntry> Entries => CollectionsMarshal.AsSpan(entries);

    /// <param name="center">From where the distance to the camera is taken.</param>
    public void Add(IDrawn what, int part, Material? material, int sortingOrder, Vector3 center)
    {
        // Sorting and drawing read the shader, so a material that has lost it is left out.
        if (material is not null && !material.Shader.Exists()) return;
        entries.Add(new()
        {
            What = what, Part = part, Material = material, Order = sortingOrder,
            Queue = material is null ? 3000 : material.Queue, Distance = Vector3.Dot(center - eye, forward),
        });
    }

    internal void Collect(Camera camera)
    {
        entries.Clear();
        eye = camera.Transform.Position;
        forward = camera.Transform.Forward;
        var all = Drawn.All;
        // Backwards, because Drop moves the last thing into the freed place: if 1 of 0 to 3 fails,
        // 3 moves there, and it has already been asked.
        for (var i = all.Count - 1; i >= 0; i--)
        {
            var what = all[i];
            if ((camera.CullingMask >> what.Transform.Object.Layer & 1) == 0) continue;
            try { what.Collect(camera, this); }
            catch (Exception e) { Drawn.Drop(what, e); }
        }
        CollectionsMarshal.AsSpan(entries).Sort(camera.Orthographic ? inPicture : inWorld);
    }

    static int CompareInWorld(DrawEntry a, DrawEntry b)
    {
        var clear = a.Queue >= FirstTransparent;
        if (clear != b.Queue >= FirstTransparent) return clear ? 1 : -1;
        var result = clear ? a.Order.CompareTo(b.Order) : 0;
        if (result == 0) result = a.Queue.CompareTo(b.Queue);
        if (result != 0) return result;
        // Farthest first, so that nearer clear things blend over those behind: distance 10 comes
        // before 5.
        if (clear) result = b.Distance.CompareTo(a.Distance);
        else if (a.Material is not null && b.Material is not null)
        {
            result = a.Material.Shader.Id.CompareTo(b.Material.Shader.Id);
            if (result == 0) result = a.Material.Id.CompareTo(b.Material.Id);
        }
        return result != 0 ? result : Last(a, b);
    }

    static int CompareInPicture(DrawEntry a, DrawEntry b)
    {
        var result = a.Order.CompareTo(b.Order);
        if (result == 0) result = HierarchyOrder.Compare(a.What.Transform, b.What.Transform);
        return result != 0 ? result : Last(a, b);
    }

    /// <summary>
    /// The sort is not stable, so without this equal entries could change places from frame to
    /// frame.
    /// </summary>
    static int Last(in DrawEntry a, in DrawEntry b)
    {
        var result = a.What.Transform.Id.CompareTo(b.What.Transform.Id);
        return result != 0 ? result : a.Part.CompareTo(b.Part);
    }
}
