/*
 * Turns the mouse wheel over a mini map built by hand and checks how the picture is scaled and
 * shifted. The constructor nests panel, view and picture, ties them together with a clamped
 * ScrollView, and adds TouchMiniMap only when all of them stand. Turn feeds one frame of input,
 * and Shown works out where a point of the picture has come to.
 */
using Client.Tests.Ui;

namespace Client.Tests.World;

public sealed class MiniMapTests : IDisposable
{
    const float Side = 300;

    readonly Desk desk = new();
    readonly RectTransform view, picture;

    public MiniMapTests()
    {
        var panel = Box("Map", UGUIRoot.Inst.PanelContainer);
        view = Box("Scroll", panel);
        picture = Box("RawImage_MiniMap", view);
        picture.Object.Add<RawImage>();
        var scroll = view.Object.Add<ScrollView>();
        (scroll.Content, scroll.Viewport, scroll.Limit) = (picture, view, ScrollLimit.Clamped);
        panel.Object.Add<TouchMiniMap>();
        Turn(0, default);
    }

    public void Dispose() => desk.Dispose();

    [Fact]
    public void The_wheel_zooms_about_the_mouse_within_limits_and_leaves_no_gap()
    {
        Vector2 corner = new(100, 60), other = new(-120, -90);
        Turn(1, corner);
        Assert.Equal(1.1f, picture.LocalScale.X, .001f);
        // What was under the mouse still is.
        Assert.True(Vector2.Distance(corner, Shown(corner / Side + new Vector2(.5f))) < .1f);
        for (var i = 0; i < 8; i++) Turn(1, corner);
        Assert.Equal(1.5f, picture.LocalScale.X, .001f);
        for (var i = 0; i < 8; i++)
        {
            // Zooming out about another point would pull an edge into view if the picture were not
            // pushed back.
            Turn(-1, other);
            Vector2 low = Shown(Vector2.Zero), high = Shown(Vector2.One);
            Assert.True(low.X < -Side / 2 + .1f && low.Y < -Side / 2 + .1f && high.X > Side / 2 - .1f && high.Y > Side / 2 - .1f, $"{i}: {low} {high}");
        }
        Assert.Equal(1, picture.LocalScale.X, .001f);
    }

    // A point of the picture, from its lower left, as seen from the middle of the view.
    Vector2 Shown(Vector2 share) =>
        new Vector2(picture.LocalPosition.X, picture.LocalPosition.Y) + (share - picture.Pivot) * picture.Size * picture.LocalScale.X;

    void Turn(float wheel, Vector2 fromMiddle)
    {
        var at = UGUIRoot.Inst.UICamera.WorldToScreen(view.ToWorld(new(fromMiddle, 0)));
        ((NullWindow)Screen.Window).Next = input => (input.Mouse, input.Wheel) = (new(at.X, at.Y), new(0, wheel));
        FrameLoop.Step(.02f);
    }

    static RectTransform Box(string name, Transform parent)
    {
        var box = (RectTransform)SceneObject.Create<RectTransform>(name, parent).Transform;
        box.SizeDelta = new(Side);
        return box;
    }
}
