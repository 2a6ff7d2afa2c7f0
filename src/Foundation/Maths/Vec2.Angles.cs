using System;

namespace CommonUtility;

public sealed partial class Vec2
{
    const double RadiansPerDegree = 0.017453292519943295;

    /// <summary>The offset from this point to (tX, tY): a vector, not an angle.</summary>
    public Vec2 GetAngle(float tX, float tY) => new(tX - x, tY - y);

    /// <summary>Not normalised: from -2π to 2π.</summary>
    public static double GetRadian(Vec2 from, Vec2 to) => Math.Atan2(to.y, to.x) - Math.Atan2(from.y, from.x);

    /// <summary>Degrees, positive counter-clockwise.</summary>
    public static float AngleBetween(Vec2 vector1, Vec2 vector2) =>
        (float)(Math.Atan2(Cross(vector1, vector2), Dot(vector1, vector2)) * MATH.DegreesPerRadian);

    public static double TangentBetween(Vec2 vector1, Vec2 vector2)
    {
        var dot = Dot(vector1, vector2);
        return dot == 0 ? double.MaxValue : (double)Cross(vector1, vector2) / dot;
    }

    /// <summary>Radians from 0 to π.</summary>
    public static double Angle(Vec2 a, Vec2 b) => Math.Acos(Math.Clamp(Dot(Unit(a), Unit(b)), -1f, 1f));

    /// <summary>Radians from 0 up to 2π, counter-clockwise from left to right; not a number for a zero vector.</summary>
    public static double GetAngle(Vec2 left, Vec2 right)
    {
        var dot = Dot(left, right);
        var cross = Cross(left, right);
        if (dot == 0) return cross > 0 ? Math.PI / 2 : cross < 0 ? 3 * Math.PI / 2 : double.NaN;
        if (cross == 0) return dot > 0 ? 0 : Math.PI;

        Vec2 from = Unit(left), to = Unit(right);
        // Rounding can push both just beyond 1.
        double c = Math.Clamp(Dot(from, to), -1f, 1f), s = Math.Clamp(Cross(from, to), -1f, 1f);
        return (c, s) switch
        {
            ( > 0, > 0) => Math.Asin(s),
            ( < 0, > 0) => Math.PI - Math.Asin(s),
            ( < 0, < 0) => Math.PI + Math.Asin(-s),
            _ => 2 * Math.PI - Math.Acos(c),
        };
    }

    static Vec2 Unit(Vec2 vector)
    {
        var unit = vector.Clone();
        unit.Normalize();
        return unit;
    }

    public bool IsBetween(Vec2 left, Vec2 right) => GetAngle(left, this) < GetAngle(left, right);

    public static bool IsAngleEnough(Vec2 left, Vec2 right, double angle) => angle < GetAngle(left, right);

    // A positive angle turns clockwise.
    public void Rotate(float degree) => Rotate(degree * RadiansPerDegree);

    public void Rotate(double radian) => Rotate(Math.Sin(radian), Math.Cos(radian));

    public void Rotate(double sin, double cos) => (x, y) = ((float)(cos * x + sin * y), (float)(cos * y - sin * x));

    public Vec2 Rotate_new(double radian, float range) => Rotate_new(Math.Sin(radian), Math.Cos(radian), range);

    /// <summary>The point at that range in the direction (sin, -cos).</summary>
    public Vec2 Rotate_new(double sin, double cos, float range) =>
        new((float)(x + range * sin), (float)(y - range * cos));
}
