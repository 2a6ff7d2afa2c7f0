using System.Numerics;

namespace Platform.World.Models;

/// <summary>From the file's right-handed space into ours: x changes sides, forward stays +z. Triangles turn round with it.</summary>
static class Mirror
{
    public static Vector3 Point(Vector3 v) => new(-v.X, v.Y, v.Z);
    public static Quaternion Turn(Quaternion q) => new(q.X, -q.Y, -q.Z, q.W);

    public static Matrix4x4 Matrix(Matrix4x4 m)
    {
        m.M12 = -m.M12;
        m.M13 = -m.M13;
        m.M14 = -m.M14;
        m.M21 = -m.M21;
        m.M31 = -m.M31;
        m.M41 = -m.M41;
        return m;
    }
}
