/*
 * Checks the 2D vector type through its results: reading from text, null operands, arithmetic,
 * range and sector tests, angles, rotation, polygons, random points and text output. Some
 * operations return a new vector, while Normalize, Rotate and RandomPos change the one they are
 * given, so the order of calls within a test matters.
 */
using System;
using CommonUtility;

public class Vec2Tests
{
    /// <summary>
    /// Either ':' or ';' parts the two numbers. An unreadable part becomes 0 by itself, so "1:x"
    /// keeps its 1, while a wrong number of parts, as in "7" or "1:2:3", zeroes both.
    /// </summary>
    [Theory]
    [InlineData("3.5:2", 3.5f, 2)]
    [InlineData("12.5;-3", 12.5f, -3)]
    [InlineData("1:x", 1, 0)]
    [InlineData("7", 0, 0)]
    [InlineData("1:2:3", 0, 0)]
    [InlineData("", 0, 0)]
    [InlineData(null, 0, 0)]
    public void Reads_positions_of_tables(string? text, float x, float y) => Assert.Equal(new Vec2(x, y), new Vec2(text));

    [Fact]
    public void Missing_vectors_are_equal_only_to_each_other()
    {
        Vec2? none = null;
        Assert.True(none == null);
        Assert.False(none == new Vec2());
        Assert.False(Vec2.VeryClose(none, new Vec2()));
        Assert.Equal(0, Vec2.DisPower(new Vec2(3, 4), none));

        // The null operand leaves the null result alone, so the next call starts from null and has
        // to supply the vector (4, 6) itself.
        Vec2? result = null;
        Vec2.OperatorAdd(new Vec2(1, 2), none, ref result!);
        Assert.Null(result);
        Vec2.OperatorAdd(new Vec2(1, 2), new Vec2(3, 4), ref result!);
        Assert.Equal(new Vec2(4, 6), result);
    }

    [Fact]
    public void Dividing_by_zero_and_normalising_zero_change_nothing()
    {
        var v = new Vec2(3, 4);
        Assert.Equal(v, v / 0);
        // Vectors can be changed in place, as Normalize does next, so the quotient has to be a
        // separate object even when its value is the same.
        Assert.NotSame(v, v / 0);
        v.Normalize();
        Assert.Equal(new Vec2(0.6f, 0.8f), v);
        var still = new Vec2();
        still.Normalize();
        Assert.Equal(Vec2.zero, still);
    }

    [Fact]
    public void Range_includes_its_edge_and_close_does_not()
    {
        // (3, 4) has length 5, exactly the range. VeryClose compares each axis with 0.1 rather
        // than the distance: (0.09, -0.09) is about 0.127 away and still passes.
        Assert.True(Vec2.InRange(Vec2.zero, new Vec2(3, 4), 5));
        Assert.False(Vec2.VeryClose(Vec2.zero, new Vec2(0.1f, 0)));
        Assert.True(Vec2.VeryClose(Vec2.zero, new Vec2(0.09f, -0.09f)));
    }

    /// <summary>
    /// The tangent belongs to half the opening angle: at 1, the point (1, 1) lies on the edge and
    /// counts as inside. Points 0.3 and 0.4 from the apex pass even with tangents 0 and -1.
    /// float.MaxValue opens a half plane, which takes (9, 0) but not a point behind.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, true)]
    [InlineData(2, 1, 1, false)]
    [InlineData(0.3f, -0.3f, float.MaxValue, false)]
    [InlineData(0.3f, 0, 0, true)]
    [InlineData(9, 0, float.MaxValue, true)]
    [InlineData(0, 2, -1, false)]
    [InlineData(0, 0.4f, -1, true)]
    public void Sector_opens_around_its_direction_and_takes_all_near_the_apex(float x, float y, float tangent, bool inside) =>
        Assert.Equal(inside, Vec2.InSector(Vec2.up, new Vec2(x, y), tangent));

    /// <summary>
    /// Angles are radians and go on past half a turn, so (0, -1) gives 3π/2 and not -π/2. A zero
    /// vector has no direction and gives NaN.
    /// </summary>
    [Theory]
    [InlineData(0, 1, Math.PI / 2)]
    [InlineData(0, -1, 3 * Math.PI / 2)]
    [InlineData(-1, 1, 3 * Math.PI / 4)]
    [InlineData(-1, -1, 5 * Math.PI / 4)]
    [InlineData(1, -1, 7 * Math.PI / 4)]
    [InlineData(-2, 0, Math.PI)]
    [InlineData(2, 0, 0)]
    [InlineData(0, 0, double.NaN)]
    public void Full_turn_is_measured_counter_clockwise(float x, float y, double angle) =>
        Assert.Equal(angle, Vec2.GetAngle(Vec2.right, new Vec2(x, y)), 1e-6);

    [Fact]
    public void Positive_rotation_is_clockwise()
    {
        var v = new Vec2(0, 1);
        // The argument's type picks the unit: the integer 90 is read as degrees, the double below
        // as radians.
        v.Rotate(90);
        Assert.True(Vec2.VeryClose(v, Vec2.right));
        v.Rotate(-Math.PI / 2);
        Assert.True(Vec2.VeryClose(v, Vec2.up));
        // The sign is opposite to that of Rotate: the turn from up to right is +90 there and -90
        // here.
        Assert.Equal(-90, Vec2.AngleBetween(Vec2.up, Vec2.right), 1e-4f);
    }

    [Fact]
    public void Same_direction_needs_both_coordinates()
    {
        Assert.True(Vec2.IsSameDirection(new Vec2(1, 2), new Vec2(2, 4)));
        // These are parallel, yet the zero y coordinates make the answer false.
        Assert.False(Vec2.IsSameDirection(new Vec2(1, 0), new Vec2(2, 0)));
        Assert.False(Vec2.IsSameDirection(new Vec2(1, 2), new Vec2(-2, -4)));
    }

    [Fact]
    public void Polygon_test_counts_crossings()
    {
        // At height 3 the notch runs from x = 0.67 to 3.33, so (2, 3) is outside although it lies
        // within the bounding box. At height 2 the left arm reaches x = 1.33 and holds (0.5, 2).
        Vec2[] notched = [new(0, 0), new(4, 0), new(4, 4), new(2, 1), new(0, 4)];
        Assert.True(Vec2.IsPointInPolygon(new Vec2(0.5f, 2), [.. notched]));
        Assert.False(Vec2.IsPointInPolygon(new Vec2(2, 3), [.. notched]));
        Assert.False(Vec2.IsPointInPolygon(Vec2.zero, []));
    }

    [Fact]
    public void Random_places_stay_on_the_diamond_and_in_the_square()
    {
        for (var i = 0; i < 1000; i++)
        {
            var p = Vec2.GetRandomPos(Vec2.zero, 2);
            Assert.Equal(2, MathF.Abs(p.x) + MathF.Abs(p.y), 1e-5f);
            p = new Vec2(10, 20);
            // RandomPos moves p itself, and 4 is the full side of the square, hence 2 to each side
            // of (10, 20).
            Assert.True(Vec2.RandomPos(p, 4));
            Assert.InRange(p.x, 8, 12);
            Assert.InRange(p.y, 18, 22);
        }
    }

    [Fact]
    public void Text_has_a_point_in_every_culture() => Assert.Equal("X:1.5--Y:-2;", new Vec2(1.5f, -2).ToString());
}
