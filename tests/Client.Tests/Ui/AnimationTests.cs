/*
 * Checks the interface animations by stepping frames and reading the transforms or the text
 * between them. The panel and its child mask start at scale one and position zero, and the
 * expected end values rest on that.
 */
namespace Client.Tests.Ui;

public sealed class AnimationTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly SceneObject panel = new("Panel"), mask;

    public AnimationTests() => mask = new("Mask", panel.Transform);

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_closing_panel_shrinks_and_goes_out_even_while_time_stands_still()
    {
        // With game time stopped, the animation can only move on if it uses time that the scale
        // doesn't touch.
        Time.Scale = 0;
        panel.Transform.LocalScale = new Vector3(2);
        UIAnimationController.CloseUI(UIAnimationMode.PanelScale, panel, "Mask");
        Frames.Run(0.1f);
        Assert.True(panel.ActiveSelf && panel.Transform.LocalScale.X < 2 && mask.Transform.LocalScale.X > 90);
        Frames.Run(0.1f);
        // The panel is hidden and has its old scale of 2 again, not the shrunken one, so that it
        // can open at full size next time.
        Assert.Equal((false, new Vector3(2), Vector3.One), (panel.ActiveSelf, panel.Transform.LocalScale, mask.Transform.LocalScale));
    }

    [Fact]
    public void A_panel_that_opens_again_at_once_stays()
    {
        // A close needs more than 0.1 s, as the test above shows, so each open after 0.06 s cuts
        // into a running one.
        for (var i = 0; i < 5; i++)
        {
            UIAnimationController.CloseUI(UIAnimationMode.PanelScale, panel, "Mask");
            Frames.Run(0.06f);
            UIAnimationController.OpenUI(UIAnimationMode.PanelScale, panel, "Mask");
            Frames.Run(0.06f);
        }
        // Long enough for a forgotten close to finish and hide the panel, if one were still
        // running.
        Frames.Run(0.5f);
        Assert.Equal((true, Vector3.One, Vector3.One), (panel.ActiveSelf, panel.Transform.LocalScale, mask.Transform.LocalScale));
    }

    [Theory]
    [InlineData(50, 100)]
    [InlineData(-50, 50)]
    public void A_flight_bends_upwards(float y, float height)
    {
        UIAnimationController.ParabolaMove(panel.Transform, new Vector3(100, y, 0), 1, 0.5f, 1);
        var highest = float.MinValue;
        for (var i = 0; i < 60; i++)
        {
            FrameLoop.Step(0.02f);
            highest = Math.Max(highest, panel.Transform.LocalPosition.Y);
        }
        // The top lies 50 above the higher end of the flight: from 0 to 50 that is 50 + 50 = 100,
        // from 0 to -50 it is 0 + 50 = 50.
        Assert.InRange(highest, height - 2, height + 15);
        Assert.Equal(new Vector3(100, y, 0), panel.Transform.LocalPosition);
    }

    [Fact]
    public void Rolling_numbers_are_whole_and_end_at_the_last()
    {
        var text = panel.Add<Label>();
        UIAnimationController.RollText(text, 0, 1234);
        for (var i = 0; i < 40; i++)
        {
            FrameLoop.Step(0.02f);
            // The label may stay empty until the first number is written; after that a fraction
            // would fail to parse.
            if (text.Text.Length > 0) Assert.True(int.TryParse(text.Text, out _), text.Text);
        }
        Assert.Equal("1234", text.Text);
    }
}
