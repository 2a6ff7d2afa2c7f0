/*
 * Checks that Whirl and Flow move on unscaled time when told to and rest otherwise, with
 * Time.Scale at 0. The object is put together while inactive, so that both parts have their
 * settings before they start.
 */
using System.Numerics;
using Looks;
using Platform.Animation;
using Platform.Core;

namespace Client.Tests.Looks;

public class UnscaledTimeTests
{
    [Theory, InlineData(false), InlineData(true)]
    public void Effects_go_on_while_the_game_stands_still_if_they_are_told_to(bool unscaled)
    {
        FrameLoop.Reset();
        Time.Scale = 0;
        SceneObject o = new("effect");
        o.SetActive(false);
        o.Add<Whirl>().UnscaledTime = unscaled;
        var flow = o.Add<Flow>();
        flow.UnscaledTime = unscaled;
        flow.Values.Add(new() { Name = "size", Over = Curve.Linear(0, 1, 1, 2) });
        o.SetActive(true);
        for (var i = 0; i < 5; i++) FrameLoop.Step(0.1f);
        // Five steps make half a second, which on the line from 1 to 2 is 1.5.
        Assert.Equal(unscaled ? 1.5f : 1, o.Transform.LocalScale.X, 3);
        Assert.Equal(unscaled, o.Transform.LocalRotation != Quaternion.Identity);
        FrameLoop.Reset();
    }
}
