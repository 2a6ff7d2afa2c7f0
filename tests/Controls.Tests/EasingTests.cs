/*
 * Pins the easing curves to known points, from the start value at t = 0 to the end value at t = 1,
 * and checks how angles choose their way round the circle.
 */
using System;
using SimpleEasing;

namespace Controls.Tests;

public sealed class EasingTests
{
    /// <summary>
    /// The curves run from 0 to 10. QuadIn at 1.5 and -1 shows that t is held within 0 and 1. The
    /// back curves leave the range, and QuadInOut at 0.75 gives 10 * (1 - 2 * 0.25²) = 8.75.
    /// </summary>
    [Theory]
    [InlineData(EasingTypes.QuadIn, 1.5f, 10)]
    [InlineData(EasingTypes.QuadIn, -1, 0)]
    [InlineData(EasingTypes.QuadInOut, 0.75f, 8.75f)]
    [InlineData(EasingTypes.QuintInOut, 0.25f, 0.15625f)]
    [InlineData(EasingTypes.SineOut, 0.5f, 7.0710678f)]
    [InlineData(EasingTypes.ExpoInOut, 0.25f, 0.15625f)]
    [InlineData(EasingTypes.CircOut, 0.4f, 8)]
    [InlineData(EasingTypes.BackIn, 0.5f, -0.876975f)]
    [InlineData(EasingTypes.BackOut, 0.5f, 10.876975f)]
    [InlineData(EasingTypes.BackInOut, 0.25f, -0.9968185f)]
    [InlineData(EasingTypes.ElasticIn, 0.7f, 0)]
    [InlineData(EasingTypes.ElasticOut, 0.2f, 12.5f)]
    [InlineData(EasingTypes.ElasticInOut, 0.6f, 11.25f)]
    [InlineData(EasingTypes.BounceOut, 0.5f, 7.65625f)]
    [InlineData(EasingTypes.BounceInOut, 0.25f, 1.171875f)]
    public void A_curve_passes_through_its_points(EasingTypes type, float t, float value) => Assert.Equal(value, EasingFunctions.EasingLerp(type, 0, 10, t), 1e-4f);

    [Fact]
    public void Every_curve_begins_at_the_start_and_ends_at_the_end()
    {
        foreach (var type in Enum.GetValues<EasingTypes>())
        {
            Assert.Equal(3, EasingFunctions.EasingLerp(type, 3, 7, 0), 1e-5f);
            Assert.Equal(7, EasingFunctions.EasingLerp(type, 3, 7, 1), 1e-5f);
        }
        // A value that names no curve throws instead of falling back to one.
        Assert.Throws<ArgumentOutOfRangeException>(() => EasingFunctions.EasingLerp((EasingTypes)31, 0, 1, 0.5f));
    }

    /// <summary>
    /// A difference above 180 moves the target by a full turn: 350 to 10 ends at 370, and 10 to 350
    /// at -10. Exactly half a turn goes upwards, so 180 to 0 ends at 360. Results are not wrapped
    /// back. Linear takes the numbers as they are and passes 180 halfway.
    /// </summary>
    [Theory]
    [InlineData(EasingTypes.QuadIn, 350, 10, 1, 370)]
    [InlineData(EasingTypes.QuadIn, 10, 350, 1, -10)]
    [InlineData(EasingTypes.QuadIn, 0, 180, 1, 180)]
    [InlineData(EasingTypes.QuadIn, 180, 0, 1, 360)]
    [InlineData(EasingTypes.Linear, 350, 10, 0.5f, 180)]
    public void Angles_go_the_shorter_way_except_on_the_straight_curve(EasingTypes type, float from, float to, float t, float value) =>
        Assert.Equal(value, EasingFunctions.EasingAngleLerp(type, from, to, t), 1e-4f);
}
