/*
 * Keeps a box as its centre and half its size, and works out the corners on demand. Growing goes
 * by way of the corners: Include widens Min and Max, then FromTo rebuilds both fields. Transform
 * gives a box that encloses the turned one, so it can be larger.
 */
using System.Numerics;

namespace Platform.Maths;

/// <summary>A box along the axes of its space.</summary>
public record struct Bounds(Vector3 Center, Vector3 Extents)
{
    public readonly Vector3 Min => Center - Extents;
    public readonly Vector3 Max => Center + Extents;
    public readonly Vector3 Size => Extents * 2;

    public static Bounds FromTo(Vector3 min, Vector3 max) => new((min + max) / 2, (max - min) / 2);

    /// <summary>
    /// A default box is a point at the origin, so growing one keeps the origin inside.
    /// </summary>
    public void Include(Vector3 point) => this = FromTo(Vector3.Min(Min, point), Vector3.Max(Max, point));
    public void Include(Bounds other) => this = FromTo(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    public readonly bool Contains(Vector3 p)
    {
        var d = Vector3.Abs(p - Center);
        return d.X <= Extents.X && d.Y <= Extents.Y && d.Z <= Extents.Z;
    }

    /// <summary>The box around this one after it was moved, turned and scaled.</summary>
    public readonly Bounds Transform(in Matrix4x4 m) => new(Vector3.Transform(Center, m), new(
        Vector3.Dot(Extents, Vector3.Abs(new(m.M11, m.M21, m.M31))),
        Vector3.Dot(Extents, Vector3.Abs(new(m.M12, m.M22, m.M32))),
        Vector3.Dot(Extents, Vector3.Abs(new(m.M13, m.M23, m.M33)))));
}
