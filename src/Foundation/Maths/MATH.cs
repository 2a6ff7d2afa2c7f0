using System;

namespace CommonUtility;

/// <summary>Scalar functions, mostly in float; what is written with a double constant is taken in double.</summary>
public static class MATH
{
    internal const double DegreesPerRadian = 57.29577951308232;

    static Vec2 tmpVec = new();

    public static float Clamp01(float value) => value < 0 ? 0 : value > 1 ? 1 : value;

    public static float ASin(float value) => (float)(Math.Asin(value) * DegreesPerRadian);

    public static float ACos(float value) => (float)(Math.Acos(value) * DegreesPerRadian);

    /// <summary>Swings between min and max once for each unit of ratio, starting in the middle.</summary>
    public static float Sin(float ratio, float min, float max) =>
        (max - min) * (float)(Math.Sin(ratio * (2 * Math.PI)) * 0.5 + 0.5) + min;

    /// <summary>Like <see cref="Sin"/>, starting at max.</summary>
    public static float Cos(float ratio, float min, float max) =>
        (max - min) * (float)(Math.Cos(ratio * (2 * Math.PI)) * 0.5 + 0.5) + min;

    /// <summary>Eases in and out.</summary>
    public static float GetSlerpRatio(float ratio) => (float)(1 - Math.Cos(ratio * Math.PI)) * 0.5f;

    /// <summary>The same curve, speeding up, or slowing down with <paramref name="inverse"/>.</summary>
    public static float GetPowRatio(float ratio, bool inverse)
    {
        var a = ratio * ratio;
        if (a > 0 && inverse) a = MathF.Sqrt(ratio);
        return GetSlerpRatio(a);
    }

    public static float AngleBetween(Vec2 Vec21, Vec2 Vec22) => Vec2.AngleBetween(Vec21, Vec22);

    public static double GetDistance(Vec2 pos1, Vec2 pos2) => Vec2.GetRange(pos1, pos2);

    /// <summary>Strictly inside the circle; <see cref="Vec2.InRange"/> includes its edge.</summary>
    public static bool IsInRange(Vec2 org, Vec2 target, float range)
    {
        Vec2.OperatorMinus(org, target, ref tmpVec);
        return range * range > tmpVec.magnitudePower;
    }

    /// <summary>Whether the segment crosses the circle's edge; one wholly inside does not.</summary>
    public static bool IntersectSegment(Vec2 circle, float radius, Vec2 start, Vec2 end)
    {
        float dx = end.x - start.x, dy = end.y - start.y;
        float fx = start.x - circle.x, fy = start.y - circle.y;
        var a = dx * dx + dy * dy;
        var b = 2 * (dx * fx + dy * fy);
        var c = fx * fx + fy * fy - radius * radius;
        var discriminant = b * b + -4 * a * c;
        if (discriminant == 0) return b / (-2 * a) is >= 0 and <= 1;
        if (!(discriminant > 0)) return false;
        var root = Math.Sqrt(discriminant);
        return (float)((-b + root) / (2 * a)) is >= 0 and <= 1 || (float)((-b - root) / (2 * a)) is >= 0 and <= 1;
    }

    public static int FloatToInt1000(float num) => (int)(num * 1000);
}
