using System;
using System.Collections.Generic;

namespace CommonUtility;

public sealed partial class Vec2
{
    public float magnitude => MathF.Sqrt(magnitudePower);

    public float magnitudePower => (float)((double)x * x + (double)y * y);

    public double GetLength() => Math.Sqrt(x * x + y * y);

    public static float GetDistance(Vec2 from, Vec2 to) => MathF.Sqrt((float)GetRangePower(from, to));

    public static double GetRange(Vec2 from, Vec2 to) => Math.Sqrt(GetRangePower(from, to));

    public static double GetRange(float fromX, float fromY, Vec2 to) => Math.Sqrt(Power(fromX - to.x, fromY - to.y));

    /// <summary>Squared, in double.</summary>
    public static double GetRangePower(Vec2 from, Vec2 to) => Power(from.x - to.x, from.y - to.y);

    static double Power(double dx, double dy) => dx * dx + dy * dy;

    // The rest of the distances are squared, in float.
    public static float DisPower(Vec2? from, Vec2? to) =>
        from is null || to is null ? 0 : Dis(from.x, from.y, to.x, to.y);

    public float Dis(Vec2 toVec) => Dis(x, y, toVec.x, toVec.y);

    public static float Dis(float fromX, float fromY, Vec2 to) => Dis(fromX, fromY, to.x, to.y);

    public static float Dis(float fromX, float fromY, float toX, float toY)
    {
        var dx = fromX - toX;
        var dy = fromY - toY;
        return dx * dx + dy * dy;
    }

    public static float Dot(Vec2 a, Vec2 b) => a.x * b.x + a.y * b.y;

    static float Cross(Vec2 a, Vec2 b) => a.x * b.y - a.y * b.x;

    public static bool InRange(Vec2 from, Vec2 to, float range) => from.Dis(to) <= range * range;

    public static bool VeryClose(Vec2? source, Vec2? target)
    {
        if (source is null || target is null) return false;
        double dx = target.x - source.x, dy = target.y - source.y;
        return dx is > -0.1 and < 0.1 && dy is > -0.1 and < 0.1;
    }

    /// <summary>Slopes agree to whole hundredths; a coordinate of 0 never agrees.</summary>
    public static bool IsSameDirection(Vec2? src, Vec2? dst) =>
        src is not null && dst is not null
        && src.x * dst.x > 0 && src.y * dst.y > 0
        && (int)(dst.x * 100 / dst.y) == (int)(src.x * 100 / src.y);

    /// <summary>Whether the offset <paramref name="target"/> lies in the fan around <paramref name="forward"/>.</summary>
    /// <param name="halfPanTan">Tangent of half the fan's angle.</param>
    public static bool InSector(Vec2 forward, Vec2 target, float halfPanTan)
    {
        var dot = Dot(forward, target);
        if (dot < 0) return false;
        var tangent = dot == 0 ? float.MaxValue : MathF.Abs(Cross(forward, target) / dot);
        return tangent <= halfPanTan || target.magnitudePower < 0.25f;
    }

    /// <summary>In the rectangle on the y axis from 0 to <paramref name="top"/>, grown by <paramref name="radius"/>.</summary>
    public bool IsIntersectSqure(float width, float top, float radius) =>
        y >= -radius && y <= top + radius && MathF.Abs(x) <= width * 0.5f + radius;

    /// <summary>Width and height are measured from the middle.</summary>
    public bool IsInSquareRange(Vec2 b, double width, double high)
    {
        (tmpVec.x, tmpVec.y) = (x - b.x, y - b.y);
        return Math.Abs((double)tmpVec.x) <= width && Math.Abs((double)tmpVec.y) <= high;
    }

    public static bool IsPointInPolygon(Vec2 point, List<Vec2> polygon)
    {
        var inside = false;
        for (int i = 0, j = polygon.Count - 1; i < polygon.Count; j = i++)
        {
            Vec2 a = polygon[i], b = polygon[j];
            if (a.y > point.y != b.y > point.y && point.x - a.x < (b.x - a.x) * (point.y - a.y) / (b.y - a.y))
                inside = !inside;
        }
        return inside;
    }

    /// <summary>Moves <paramref name="pos"/> to a random place in a square of that width around it.</summary>
    public static bool RandomPos(Vec2? pos, float distance)
    {
        if (pos is null) return false;
        var a = new RandomStream(RAND.GetRandomSeed()).Next(0, 9999);
        var b = new RandomStream(RAND.GetRandomSeed()).Next(0, 9999);
        var k = distance * 0.0001f;
        pos.x += k * (a - 5000);
        pos.y += k * (b - 5000);
        return true;
    }

    /// <summary>A point on the diamond of that range around the centre.</summary>
    public static Vec2 GetRandomPos(Vec2 center, float range)
    {
        var dx = RAND.RangeFloat(-range, range);
        var side = RAND.Range(0, 1);
        var h = range - MathF.Abs(dx);
        return new Vec2(center.x + dx, side == 0 ? center.y + h : center.y - h);
    }
}
