/*
 * Checks the helpers of GameUtil and IMCUtil at their edges: angles, ranges, polygons, places,
 * widths of text and numbers read from text. Bad input gives zero or false and no exception;
 * ParseVector3 also logs it unless the text is empty.
 */
namespace Client.Tests;

public sealed class UtilityTests
{
    /// <summary>
    /// At most one turn is taken off, and only above 180: 600 becomes 240, not -120, and -190
    /// stays.
    /// </summary>
    [Theory]
    [InlineData(270, -90)]
    [InlineData(180, 180)]
    [InlineData(0, 0)]
    [InlineData(600, 240)]
    [InlineData(-190, -190)]
    public void Angles_fold_once(float degrees, float folded) => Assert.Equal(folded, GameUtil.CheckAngle(degrees));

    [Fact]
    public void A_range_is_in_tenths_and_its_end_is_outside()
    {
        // A range of 11 reaches 1.1 and takes in a point at distance 1, while 10 ends exactly
        // there.
        Assert.True(GameUtil.IsInRange(default, Vector3.UnitX, 11));
        Assert.False(GameUtil.IsInRange(default, Vector3.UnitX, 10));
    }

    [Fact]
    public void Points_lie_in_polygons_whichever_way_these_are_written()
    {
        Vec2[] square = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];
        Assert.True(GameUtil.IsPointInPolygon(new Vec2(0.5f, 0.5f), square));
        Assert.False(GameUtil.IsPointInPolygon(new Vec2(1.5f, 0.5f), square));
        // The cast picks the overload for Vector2. Without corners there is no inside.
        Assert.False(GameUtil.IsPointInPolygon(default(Vector2), []));
    }

    [Fact]
    public void Three_numbers_make_a_place_and_anything_else_none()
    {
        using Logged log = new();
        Assert.Equal(new Vector3(1.5f, 2, -3), GameUtil.ParseVector3("1.5, 2,-3"));
        Assert.Equal(default, GameUtil.ParseVector3(""));
        Assert.Empty(log.Lines);
        Assert.Equal(default, GameUtil.ParseVector3("1,2"));
        Assert.Equal("位置字段配置错误:1,2", Assert.Single(log.Lines));
    }

    /// <summary>
    /// The emoji is a pair of UTF-16 units, and its 4 fits two for each.
    /// </summary>
    [Theory]
    [InlineData("ab", 2)]
    [InlineData("墨水", 4)]
    [InlineData("é", 1)]
    [InlineData("😀", 4)]
    [InlineData(null, 0)]
    public void Wide_letters_count_two(string? text, int length) => Assert.Equal(length, GameUtil.GetRealLen(text));

    [Fact]
    public void Broken_numbers_read_as_nothing()
    {
        // One wrong character spoils the whole number: 12a gives 0, not 12. Blanks around it do no
        // harm.
        Assert.Equal((0, 0, 7, -5), (IMCUtil.ToInt("12a"), IMCUtil.ToInt('x'), IMCUtil.ToInt('7'), IMCUtil.ToInt(" -5 ")));
        // NaN would pass an ordinary float parser and then spread through later sums, so it must
        // come out as 0.
        Assert.Equal((0f, 0f, 0f, 1.5f), (IMCUtil.ToFloat(""), IMCUtil.ToFloat("1,5"), IMCUtil.ToFloat("NaN"), IMCUtil.ToFloat("1.5")));
        Assert.Equal((true, false), (IMCUtil.ToBool(" true "), IMCUtil.ToBool("1")));
    }
}
