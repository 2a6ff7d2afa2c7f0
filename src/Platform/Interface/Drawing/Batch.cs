/*
 * Gathers the indices of graphics that share texture, material and mask, with one box for each
 * call of Cover. BatchList asks Overlaps before it lets a graphic slip under this batch, and sets
 * First when all batches are full.
 */
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>Triangles that one call draws.</summary>
sealed class Batch
{
    public Texture? Texture;
    public Material? Material;
    public Stencil Stencil;
    public byte Level;
    public SoftMask? Soft;
    Vector2 low, high;
    // Of each graphic in it: maximum and negative minimum, so that one comparison tells whether two overlap.
    readonly List<Vector128<float>> boxes = [];
    public readonly List<int> Indices = [];
    public int First;

    public bool Matches(Texture? texture, Material? material, in DrawItem item) =>
        ReferenceEquals(Texture, texture) && ReferenceEquals(Material, material) && HasSameMask(item);

    public bool HasSameMask(in DrawItem item) => Stencil == item.Stencil && Level == item.Level && ReferenceEquals(Soft, item.Soft);

    public void Cover(Vector2 from, Vector2 to)
    {
        (low, high) = boxes.Count == 0 ? (from, to) : (Vector2.Min(low, from), Vector2.Max(high, to));
        boxes.Add(Vector128.Create(to.X, to.Y, -from.X, -from.Y));
    }

    public bool Overlaps(Vector2 from, Vector2 to)
    {
        if (low.X >= to.X || from.X >= high.X || low.Y >= to.Y || from.Y >= high.Y) return false;
        // The outer box alone says too much: with boxes 0 to 10 and 20 to 30, a graphic at 12 to
        // 18 passes the test above, but 10 > 12 and -20 > -18 both fail here.
        var other = Vector128.Create(from.X, from.Y, -to.X, -to.Y);
        foreach (var box in CollectionsMarshal.AsSpan(boxes))
            if (Vector128.GreaterThanAll(box, other)) return true;
        return false;
    }

    public void Clear()
    {
        // The outer box may stay as it is, since Cover starts it anew when there are no boxes.
        Indices.Clear();
        boxes.Clear();
    }
}
