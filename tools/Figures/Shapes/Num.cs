using System.Globalization;

namespace Figures.Shapes;

/// <summary>Short words for the arithmetic of shapes. Angles in degrees.</summary>
static class Num
{
    public const float Circle = 2 * MathF.PI;

    public static Vector3 V(float x, float y, float z) => new(x, y, z);
    public static Vector3 Rgb(string hex)
    {
        var n = int.Parse(hex, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Vector3(n >> 16, n >> 8 & 255, n & 255) / 255;
    }

    public static float Mix(float a, float b, float t) => a + (b - a) * t;
    public static Vector3 Mix(Vector3 a, Vector3 b, float t) => Vector3.Lerp(a, b, t);
    /// <summary>0 up to a, 1 from b on, soft at both ends.</summary>
    public static float Smooth(float a, float b, float x)
    {
        var t = Math.Clamp((x - a) / (b - a), 0, 1);
        return t * t * (3 - 2 * t);
    }

    public static Vector3 Unit(Vector3 v) => v.LengthSquared() < 1e-12f ? Vector3.UnitY : Vector3.Normalize(v);
    public static Vector3 Cross(Vector3 a, Vector3 b) => Vector3.Cross(a, b);
    public static float Dot(Vector3 a, Vector3 b) => Vector3.Dot(a, b);
    /// <summary>The part of v that stands at right angles to the axis, a unit long.</summary>
    public static Vector3 Across(Vector3 v, Vector3 axis) => Unit(v - axis * (Dot(v, axis) / axis.LengthSquared()));

    public static float Radians(float degrees) => degrees * MathF.PI / 180;
    public static Quaternion Turn(float yaw, float pitch, float roll) => Quaternion.CreateFromYawPitchRoll(Radians(yaw), Radians(pitch), Radians(roll));
    public static Quaternion Turn(Vector3 angles) => Turn(angles.X, angles.Y, angles.Z);
    public static Vector3 Rotate(Quaternion q, Vector3 v) => Vector3.Transform(v, q);

    /// <summary>Turns +y to the first direction and +z as near as can be to the second.</summary>
    public static Quaternion Facing(Vector3 y, Vector3 z)
    {
        y = Unit(y);
        z = Across(z, y);
        var x = Cross(y, z);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1)));
    }

    /// <summary>The shortest way from one direction to another.</summary>
    public static Quaternion Arc(Vector3 from, Vector3 to)
    {
        from = Unit(from);
        to = Unit(to);
        var d = Dot(from, to);
        if (d < -.9999f) return Quaternion.CreateFromAxisAngle(Across(V(.3f, .5f, .8f), from), MathF.PI);
        var c = Cross(from, to);
        return Quaternion.Normalize(new(c, 1 + d));
    }

    /// <summary>A smooth line through the points, t from 0 to 1.</summary>
    public static Vector3 Along(ReadOnlySpan<Vector3> p, float t)
    {
        int last = p.Length - 1, i = Math.Clamp((int)(t * last), 0, last - 1);
        var f = t * last - i;
        Vector3 a = i > 0 ? p[i - 1] : p[0] * 2 - p[1], b = p[i], c = p[i + 1], d = i + 2 <= last ? p[i + 2] : p[last] * 2 - p[last - 1];
        return .5f * (2 * b + (c - a) * f + (2 * a - 5 * b + 4 * c - d) * f * f + (3 * b - a - 3 * c + d) * f * f * f);
    }

    public static float Along(ReadOnlySpan<float> p, float t)
    {
        int last = p.Length - 1, i = Math.Clamp((int)(t * last), 0, last - 1);
        var f = t * last - i;
        return Mix(p[i], p[i + 1], (f * f * (3 - 2 * f) + f) / 2);
    }

    /// <summary>The same number from 0 to 1 in every run.</summary>
    public static float Chance(int x, int y)
    {
        var h = (uint)(x * 374761393 + y * 668265263);
        h = (h ^ h >> 13) * 1274126177u;
        h ^= h >> 16;
        h *= 2246822519u;
        h ^= h >> 13;
        return (h & 0xffffff) / 16777216f;
    }
}
