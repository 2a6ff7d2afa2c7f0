using System;

namespace CommonUtility;

public class Line
{
    public Vec2 Begin = new();
    public Vec2 End = new();

    public Line() { }

    /// <summary>"x:y|x:y"; any other text leaves both ends at (0, 0).</summary>
    public Line(string? info)
    {
        if (info?.Split('|') is [var begin, var end]) Init(new Vec2(begin), new Vec2(end));
    }

    public void Init(Vec2 begin, Vec2 end) => (Begin, End) = (begin, end);

    /// <summary>Positive when <paramref name="p"/> lies counter-clockwise of the way from p1 to p2.</summary>
    public static float GetCross(Vec2 p1, Vec2 p2, Vec2 p) =>
        (p2.x - p1.x) * (p.y - p1.y) - (p.x - p1.x) * (p2.y - p1.y);

    public bool IsIntersect(Vec2 q1, Vec2 q2) => IsIntersect(Begin, End, q1, q2);

    /// <summary>Whether two segments meet; a shared end counts.</summary>
    public static bool IsIntersect(Vec2 p1, Vec2 p2, Vec2 q1, Vec2 q2)
    {
        if (MathF.Max(p1.x, p2.x) < MathF.Min(q1.x, q2.x) || MathF.Min(p1.x, p2.x) > MathF.Max(q1.x, q2.x)
            || MathF.Max(p1.y, p2.y) < MathF.Min(q1.y, q2.y) || MathF.Min(p1.y, p2.y) > MathF.Max(q1.y, q2.y))
            return false;
        return GetCross(p1, p2, q1) * GetCross(p1, q2, p2) >= 0
            && GetCross(q1, q2, p1) * GetCross(q1, p2, q2) >= 0;
    }
}
