using System;
using System.Numerics;

namespace Platform.Graphics;

/// <summary>From a left-handed view, z forward, to clip space: the one place where the world's handedness meets the device.</summary>
static class Projections
{
    /// <param name="halfHeight">Of what is seen without perspective.</param>
    /// <param name="fieldOfView">Degrees from the lower to the upper edge.</param>
    public static Matrix4x4 Make(bool orthographic, float halfHeight, float fieldOfView, float aspect, float near, float far)
    {
        var depth = far - near;
        Matrix4x4 m = default;
        if (orthographic)
        {
            m.M22 = 1 / halfHeight;
            (m.M33, m.M43, m.M44) = (2 / depth, -(far + near) / depth, 1);
        }
        else
        {
            m.M22 = 1 / MathF.Tan(fieldOfView * MathF.PI / 360);
            (m.M33, m.M34, m.M43) = ((far + near) / depth, 1, -2 * far * near / depth);
        }
        m.M11 = m.M22 / aspect;
        return m;
    }
}
