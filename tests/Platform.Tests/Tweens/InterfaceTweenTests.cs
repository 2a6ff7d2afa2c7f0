/*
 * Rolls a label to a tagged text over 1 s: at 0.3 s tags, length and space already stand but the
 * signs differ, and at 1.1 s the exact text is there.
 */
using Platform.Core;
using Platform.Interface;
using Platform.Tweens;

namespace Platform.Tests.Tweens;

public sealed class InterfaceTweenTests
{
    [Fact]
    public void A_text_rolls_to_its_end_and_keeps_its_tags()
    {
        FrameLoop.Reset();
        var label = SceneObject.Create<RectTransform>("label").Add<Label>();
        label.RollTo("<color=#ff0000>新年 12</color>", 1);
        Frames.Run(0.3f);
        Assert.Matches("^<color=#ff0000>.. ..</color>$", label.Text);
        Assert.DoesNotContain("新年 12", label.Text);
        Frames.Run(0.8f);
        Assert.Equal("<color=#ff0000>新年 12</color>", label.Text);
    }
}
