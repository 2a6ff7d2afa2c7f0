/*
 * Checks that curves and gradients read from text give the right values between, before and after
 * their keys.
 */
using System;
using Platform.Animation;
using Platform.Maths;

namespace Platform.Tests.Animation;

public class CurveTests
{
    /// <summary>
    /// Looping takes 2.25 to 0.25 and -0.25 to 0.75; pingpong mirrors 1.25 to 0.75. Four numbers
    /// add slopes: with both flat, 3·0.25² - 2·0.25³ = 0.15625. Keys may come unsorted.
    /// </summary>
    [Theory]
    [InlineData("0 0; 1 10", 0.25f, 2.5f)]
    [InlineData("0 0; 1 10", 3, 10)]
    [InlineData("0 0; 1 10", -1, 0)]
    [InlineData("0 0; 1 10; loop", 2.25f, 2.5f)]
    [InlineData("0 0; 1 10; loop", -0.25f, 7.5f)]
    [InlineData("0 0; 1 10; pingpong", 1.25f, 7.5f)]
    [InlineData("0 0 0 0; 1 1 0 0", 0.25f, 0.15625f)]
    [InlineData("1 5", 0, 5)]
    [InlineData("1 3; 0 1", 0.5f, 2)]
    public void Text_gives_the_line_through_its_keys(string text, float time, float value) =>
        Assert.Equal(value, Curve.Parse(text).Evaluate(time), 4);

    [Fact]
    public void A_key_with_three_numbers_is_refused() => Assert.Throws<FormatException>(() => Curve.Parse("0 1 2"));

    [Fact]
    public void A_gradient_holds_its_outer_colours()
    {
        var g = Gradient.Parse("#FF0000 0.25; #0000FF00 0.75");
        Assert.Equal(Color.Red, g.Evaluate(-1));
        // 0.5 lies midway between the keys, so alpha is blended as well.
        Assert.Equal(new Color(0.5f, 0, 0.5f, 0.5f), g.Evaluate(0.5f));
        Assert.Equal(new Color(0, 0, 1, 0), g.Evaluate(2));
    }
}
