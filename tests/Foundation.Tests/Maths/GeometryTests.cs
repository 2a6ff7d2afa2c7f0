/*
 * Checks the geometry helpers on small figures whose answers can be worked out by hand: segments,
 * rectangles, circles, easing curves and the splitting of 64-bit ids. Most cases sit on a border,
 * where touching counts as meeting for segments but not for a range check.
 */
using CommonUtility;

public class GeometryTests
{
    /// <summary>
    /// A shared end point counts as meeting. In the last case the lines are parallel although their
    /// bounding boxes overlap, so a box test alone would be wrong.
    /// </summary>
    [Theory]
    [InlineData("0:0|2:2", "0:2|2:0", true)]
    [InlineData("0:0|1:0", "2:0|3:0", false)]
    [InlineData("0:0|1:0", "1:0|2:0", true)]
    [InlineData("0:0|4:4", "3:0|4:1", false)]
    public void Segments_meet(string a, string b, bool meet)
    {
        var other = new Line(b);
        Assert.Equal(meet, new Line(a).IsIntersect(other.Begin, other.End));
    }

    /// <summary>
    /// The same unit square is given clockwise and then counterclockwise.
    /// </summary>
    [Theory]
    [InlineData("0:1|1:1|1:0|0:0")]
    [InlineData("0:0|1:0|1:1|0:1")]
    public void Rect_contains_its_sides_in_either_sense(string corners)
    {
        var square = new Rect(corners);
        Assert.True(square.InPolygon(new Vec2(0.5f, 0.5f)));
        Assert.True(square.InPolygon(Vec2.one));
        Assert.False(square.InPolygon(new Vec2(1.5f, 0.5f)));
        // Both ends lie outside, so the crossing has to be found from the sides.
        Assert.True(square.CrossRect(new Vec2(-1, 0.5f), new Vec2(2, 0.5f)));
    }

    [Fact]
    public void Rect_of_three_corners_holds_nothing()
    {
        var broken = new Rect("0:1|1:1|1:0");
        Assert.False(broken.RectCanBeUsed());
        Assert.False(broken.InPolygon(Vec2.zero));
    }

    [Fact]
    public void Circle_tests_leave_out_the_edge_and_the_inside()
    {
        // The distance is exactly 5, and a range of 5 excludes it.
        Assert.False(MATH.IsInRange(Vec2.zero, new Vec2(3, 4), 5));
        Assert.True(MATH.IsInRange(Vec2.zero, new Vec2(3, 4), 5.01f));
        Assert.True(MATH.IntersectSegment(Vec2.zero, 1, new Vec2(-2, 0), new Vec2(2, 0)));
        // A segment wholly inside meets no edge and gives false, while the next one only touches
        // the circle at (0, 1) and gives true.
        Assert.False(MATH.IntersectSegment(Vec2.zero, 1, new Vec2(-0.5f, 0), new Vec2(0.5f, 0)));
        Assert.True(MATH.IntersectSegment(Vec2.zero, 1, new Vec2(-2, 1), new Vec2(2, 1)));
    }

    [Fact]
    public void Easing_starts_and_ends_where_it_should()
    {
        Assert.Equal(0, MATH.GetPowRatio(0, true));
        Assert.Equal(1, MATH.GetPowRatio(1, false));
        // At the halfway point the flag decides on which side of the slerp curve the power curve
        // lies.
        Assert.True(MATH.GetPowRatio(0.5f, false) < MATH.GetSlerpRatio(0.5f));
        Assert.True(MATH.GetPowRatio(0.5f, true) > MATH.GetSlerpRatio(0.5f));
        // The wave runs between 10 and 20: a sine of 0 gives the middle, 15, and a cosine of 1 the
        // top, 20.
        Assert.Equal(15, MATH.Sin(0, 10, 20));
        Assert.Equal(20, MATH.Cos(0, 10, 20));
        // The product is cut towards zero: 1234.5 gives 1234 and -1.9 gives -1.
        Assert.Equal(1234, MATH.FloatToInt1000(1.2345f));
        Assert.Equal(-1, MATH.FloatToInt1000(-0.0019f));
    }

    [Fact]
    public void Ids_split_into_halves()
    {
        // The low half has its top bit set, so a sign-extending join would spoil the high half.
        const long id = -5L << 32 | 0xFFFFFFF7;
        Assert.Equal(unchecked((ulong)id), ExtendClass.GetUInt64(ExtendClass.GetHigh(id), id.GetLow()));
        Assert.Equal(5u, (5L << 32 | 7).GetHigh());
        Assert.Equal(7u, (5UL << 32 | 7).GetLow());
    }
}
