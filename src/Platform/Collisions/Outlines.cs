/*
 * Tests whether a point lies in an outline and whether two outlines touch, by looking at their
 * edges pair by pair.
 */
using System;
using System.Numerics;

namespace Platform.Collisions;

/// <summary>Closed outlines, also hollow ones.</summary>
static class Outlines
{
    public static bool Contains(ReadOnlySpan<Vector2> outline, Vector2 p)
    {
        var inside = false;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
        {
            Vector2 a = outline[i], b = outline[j];
            // Counts the edges to the right of p; an odd number means inside. A level edge fails
            // the first test, so the division is never by zero.
            if (a.Y > p.Y != b.Y > p.Y && p.X < (b.X - a.X) * (p.Y - a.Y) / (b.Y - a.Y) + a.X) inside = !inside;
        }
        return inside;
    }

    public static bool Overlap(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b)
    {
        if (a.Length < 3 || b.Length < 3) return false;
        for (int i = 0, j = a.Length - 1; i < a.Length; j = i++)
            for (int k = 0, l = b.Length - 1; k < b.Length; l = k++)
                if (Cross(a[j], a[i], b[l], b[k])) return true;
        // With no edges crossing, one outline lies wholly within the other or apart, so one corner
        // of each decides.
        return Contains(a, b[0]) || Contains(b, a[0]);
    }

    static bool Cross(Vector2 a, Vector2 b, Vector2 c, Vector2 d) => Side(a, b, c) != Side(a, b, d) && Side(c, d, a) != Side(c, d, b);
    static bool Side(Vector2 a, Vector2 b, Vector2 p) => (b.X - a.X) * (p.Y - a.Y) > (b.Y - a.Y) * (p.X - a.X);
}
