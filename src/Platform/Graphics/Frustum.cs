using System.Numerics;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>What a camera can see, as six planes that look inwards.</summary>
public readonly struct Frustum
{
    readonly Vector4 left, right, bottom, top, near, far;

    public Frustum(in Matrix4x4 worldToClip)
    {
        var m = Matrix4x4.Transpose(worldToClip);
        Vector4 x = new(m.M11, m.M12, m.M13, m.M14), y = new(m.M21, m.M22, m.M23, m.M24),
            z = new(m.M31, m.M32, m.M33, m.M34), w = new(m.M41, m.M42, m.M43, m.M44);
        (left, right, bottom, top, near, far) = (w + x, w - x, w + y, w - y, w + z, w - z);
    }

    /// <summary>False only for what lies wholly outside one plane.</summary>
    public bool Touches(in Bounds b) =>
        In(left, b) && In(right, b) && In(bottom, b) && In(top, b) && In(near, b) && In(far, b);

    static bool In(Vector4 plane, in Bounds b)
    {
        Vector3 n = new(plane.X, plane.Y, plane.Z);
        return Vector3.Dot(n, b.Center) + Vector3.Dot(Vector3.Abs(n), b.Extents) + plane.W >= 0;
    }
}
