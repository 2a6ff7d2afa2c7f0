namespace Platform.Interface;

using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform.Graphics;

/// <summary>Triangles that one call draws.</summary>
sealed class Batch
{
    public Texture? Texture;
    public Material? Material;
    public Stencil Stencil;
    public byte Level;
    Vector2 low, high;
    // Of each graphic in it: minimum and maximum.
    readonly List<Vector4> boxes = [];
    public readonly List<int> Indices = [];
    public int First;

    public bool Matches(Texture? texture, Material? material, in DrawItem item) =>
        ReferenceEquals(Texture, texture) && ReferenceEquals(Material, material) && HasSameMask(item);

    public bool HasSameMask(in DrawItem item) => Stencil == item.Stencil && Level == item.Level;

    public void Cover(Vector2 from, Vector2 to)
    {
        (low, high) = boxes.Count == 0 ? (from, to) : (Vector2.Min(low, from), Vector2.Max(high, to));
        boxes.Add(new Vector4(from, to.X, to.Y));
    }

    public bool Overlaps(Vector2 from, Vector2 to)
    {
        if (low.X >= to.X || from.X >= high.X || low.Y >= to.Y || from.Y >= high.Y) return false;
        foreach (Vector4 box in CollectionsMarshal.AsSpan(boxes))
            if (box.X < to.X && from.X < box.Z && box.Y < to.Y && from.Y < box.W) return true;
        return false;
    }

    public void Clear()
    {
        Indices.Clear();
        boxes.Clear();
    }
}
