/*
 * Answers which triangle a ray meets first. The constructor copies the triangles out, and Split
 * sorts them into a tree of boxes held in one flat list, with the root at index 0. The corners are
 * then stored in the sorted order, so that a leaf's First and Count address them directly. Meets
 * walks the tree with its own small stack and gives the triangles of the leaves it reaches to
 * MeetsTriangle. Nothing changes after construction.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Maths;

namespace Platform.Collisions;

/// <summary>Triangles for rays, sorted into nested boxes, so that a ray looks at few of them.</summary>
public sealed class CollisionMesh : EngineObject
{
    const int LeafSize = 8;

    // A leaf holds Count triangles from First on; else the children lie at First and First + 1.
    readonly record struct Node(Vector3 Min, Vector3 Max, int First, int Count);

    readonly Vector3[] corners;
    readonly List<Node> nodes = [];

    /// <param name="triangles">Three numbers of points for each.</param>
    public CollisionMesh(ReadOnlySpan<Vector3> points, ReadOnlySpan<int> triangles)
    {
        var count = triangles.Length / 3;
        var order = new int[count];
        var centers = new Vector3[count];
        var raw = new Vector3[count * 3];
        // Numbers left over after the last whole triangle are dropped; one that names no point
        // throws here.
        for (var i = 0; i < raw.Length; i++) raw[i] = points[triangles[i]];
        for (var i = 0; i < count; i++) (order[i], centers[i]) = (i, (raw[i * 3] + raw[i * 3 + 1] + raw[i * 3 + 2]) / 3);
        nodes.Add(default);
        Split(0, order, centers, raw, 0, count);
        corners = new Vector3[raw.Length];
        // Only after Split is order final, and the leaves count in that order.
        for (var i = 0; i < count; i++) Array.Copy(raw, order[i] * 3, corners, i * 3, 3);
    }

    public Bounds Bounds => Bounds.FromTo(nodes[0].Min, nodes[0].Max);

    /// <summary>The nearest triangle, seen from either side.</summary>
    public bool Meets(Vector3 origin, Vector3 direction, float length, out float distance)
    {
        // Shrinks with each hit and so limits the boxes and triangles still to come; without a hit
        // it stays at length.
        distance = length;
        var found = false;
        var inverse = Vector3.One / direction;
        Span<int> open = stackalloc int[64];
        var left = corners.Length > 0 ? 1 : 0;
        while (left > 0)
        {
            var node = nodes[open[--left]];
            if (!Boxes.Crosses(node.Min, node.Max, origin, inverse, distance, out _)) continue;
            // One index is taken and two are put back, so the stack grows by one a level and 64
            // places are enough. Count is 0 here, so the loop below does nothing.
            if (node.Count == 0) (open[left], open[left + 1], left) = (node.First, node.First + 1, left + 2);
            for (int i = node.First * 3, end = i + node.Count * 3; i < end; i += 3)
            {
                if (!MeetsTriangle(i, origin, direction, out var at) || at > distance) continue;
                (distance, found) = (at, true);
            }
        }
        return found;
    }

    // At the middle one along the widest axis: the depth stays below 32 for any mesh.
    void Split(int at, int[] order, Vector3[] centers, Vector3[] raw, int first, int count)
    {
        Vector3 min = new(float.MaxValue), max = new(float.MinValue), low = min, high = max;
        foreach (var t in order.AsSpan(first, count))
        {
            for (var i = t * 3; i < t * 3 + 3; i++) (min, max) = (Vector3.Min(min, raw[i]), Vector3.Max(max, raw[i]));
            (low, high) = (Vector3.Min(low, centers[t]), Vector3.Max(high, centers[t]));
        }
        if (count <= LeafSize)
        {
            // An empty mesh leaves a node with Count 0, which would read as an inner one; Meets
            // therefore opens no node when there are no corners.
            nodes[at] = count > 0 ? new(min, max, first, count) : default;
            return;
        }
        var size = high - low;
        var axis = size.X >= size.Y && size.X >= size.Z ? 0 : size.Y >= size.Z ? 1 : 2;
        order.AsSpan(first, count).Sort((a, b) => centers[a][axis].CompareTo(centers[b][axis]));
        // Both children get their places before either is split, which keeps them side by side. 20
        // triangles give node 0, its children 1 and 2 with 10 each, then 3 and 4 under 1, and 5
        // and 6 under 2, with 5 each.
        var child = nodes.Count;
        nodes[at] = new(min, max, child, 0);
        nodes.Add(default);
        nodes.Add(default);
        Split(child, order, centers, raw, first, count / 2);
        Split(child + 1, order, centers, raw, first + count / 2, count - count / 2);
    }

    bool MeetsTriangle(int i, Vector3 origin, Vector3 direction, out float distance)
    {
        distance = 0;
        Vector3 a = corners[i], ab = corners[i + 1] - a, ac = corners[i + 2] - a;
        var p = Vector3.Cross(direction, ac);
        var area = Vector3.Dot(ab, p);
        // The ray runs along the triangle's plane, or the triangle has no area. Either sign
        // passes, which is why both sides count.
        if (area == 0) return false;
        var s = origin - a;
        var u = Vector3.Dot(s, p) / area;
        if (u is < 0 or > 1) return false;
        var q = Vector3.Cross(s, ab);
        var v = Vector3.Dot(direction, q) / area;
        if (v < 0 || u + v > 1) return false;
        // Counted in lengths of direction: from 2 units in front of a triangle, (0, 0, 1) gives 2
        // and (0, 0, 2) gives 1.
        distance = Vector3.Dot(ac, q) / area;
        return distance >= 0;
    }
}
