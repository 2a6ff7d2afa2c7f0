using System;
using System.Numerics;
using Platform.Core;

namespace Platform.Tweens;

/// <summary>Leads a position along a smooth curve through points, at a speed that only the easing changes.</summary>
public sealed class PathTween : Tween
{
    readonly Action<Vector3> set;
    readonly Vector3[] points;
    // Length of the way up to each support point.
    readonly float[] ways;
    readonly int resolution;

    /// <param name="resolution">Support points between two of the points.</param>
    public PathTween(EngineObject? target, Action<Vector3> set, ReadOnlySpan<Vector3> points, float length, int resolution = 10) : base(target, length)
    {
        if (points.Length < 2) throw new ArgumentException("a path has at least two points", nameof(points));
        (this.set, this.points, this.resolution) = (set, points.ToArray(), resolution);
        ways = new float[(points.Length - 1) * resolution + 1];
        for (var i = 1; i < ways.Length; i++)
            ways[i] = ways[i - 1] + Vector3.Distance(At((i - 1f) / resolution), At((float)i / resolution));
    }

    private protected override void Apply(float time)
    {
        var way = (Length > 0 ? Eases.Apply(Curve, time / Length) : 1) * ways[^1];
        var found = Array.BinarySearch(ways, way);
        var i = Math.Clamp(found < 0 ? ~found : found, 1, ways.Length - 1);
        var part = ways[i] > ways[i - 1] ? (way - ways[i - 1]) / (ways[i] - ways[i - 1]) : 1;
        set(At((i - 1 + part) / resolution));
    }

    // Catmull-Rom: the tangent at a point runs parallel to the line between its neighbours.
    Vector3 At(float t)
    {
        var i = Math.Clamp((int)t, 0, points.Length - 2);
        Vector3 b = points[i], c = points[i + 1];
        Vector3 a = i > 0 ? points[i - 1] : b * 2 - c, d = i + 2 < points.Length ? points[i + 2] : c * 2 - b;
        var u = t - i;
        return 0.5f * (2 * b + (c - a) * u + (2 * a - 5 * b + 4 * c - d) * (u * u) + (3 * b - a - 3 * c + d) * (u * u * u));
    }
}
