using System.Diagnostics.CodeAnalysis;

namespace CommonUtility;

/// <summary>An area of four corners, given in order around it, in either sense.</summary>
public class Rect : Polygon
{
    readonly Vec2? leftTop;
    readonly Vec2? rightTop;
    readonly Vec2? rightBottom;
    readonly Vec2? leftBottom;

    public Rect(Vec2 left_top, Vec2 right_top, Vec2 right_bottom, Vec2 left_bottom) =>
        (leftTop, rightTop, rightBottom, leftBottom) = (left_top, right_top, right_bottom, left_bottom);

    /// <summary>Four corners as "x:y|x:y|x:y|x:y"; with another count the area cannot be used.</summary>
    public Rect(string? info)
    {
        if (info?.Split('|') is [var a, var b, var c, var d])
            (leftTop, rightTop, rightBottom, leftBottom) = (new Vec2(a), new Vec2(b), new Vec2(c), new Vec2(d));
    }

    [MemberNotNullWhen(true, nameof(leftTop), nameof(rightTop), nameof(rightBottom), nameof(leftBottom))]
    public bool RectCanBeUsed() =>
        leftTop is not null && rightTop is not null && rightBottom is not null && leftBottom is not null;

    public static float GetCross(Vec2 p1, Vec2 p2, Vec2 p) => Line.GetCross(p1, p2, p);

    public override bool InPolygon(Vec2 vec) => IsInSquareRange(vec);

    /// <summary>Between both pairs of opposite sides; a point on a side is inside.</summary>
    public bool IsInSquareRange(Vec2 p) =>
        RectCanBeUsed()
        && GetCross(leftTop, rightTop, p) * GetCross(rightBottom, leftBottom, p) >= 0
        && GetCross(rightTop, rightBottom, p) * GetCross(leftBottom, leftTop, p) >= 0;

    /// <summary>Whether the segment meets one of the diagonals.</summary>
    public bool CrossRect(Vec2 start, Vec2 end) =>
        RectCanBeUsed() && (IsIntersect(start, end, leftTop, rightBottom) || IsIntersect(start, end, rightTop, leftBottom));

    public static bool IsIntersect(Vec2 p1, Vec2 p2, Vec2 q1, Vec2 q2) => Line.IsIntersect(p1, p2, q1, q2);
}
