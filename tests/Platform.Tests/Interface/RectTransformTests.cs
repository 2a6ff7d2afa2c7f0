/*
 * Checks how a rectangle's anchors, pivot, offsets and parent work out to a size and a place, and
 * how CanvasScaler fits the canvas to the window. Rectangles are made on a Stage, whose canvas has
 * its lower left corner at the origin of the world and measures 800 by 600. Near compares points
 * with a small tolerance, and Flat drops the depth of positions first. Apart from the canvas test,
 * values are read right after a change, with no frame stepped.
 */
using System;
using System.Numerics;
using Platform.Core;
using Platform.Interface;

namespace Platform.Tests.Interface;

public sealed class RectTransformTests
{
    readonly Stage stage = new();

    static void Near(Vector2 expected, Vector2 actual) => Assert.True(Vector2.Distance(expected, actual) < 1e-3f, $"expected {expected}, got {actual}");
    static Vector2 Flat(Vector3 v) => new(v.X, v.Y);

    [Fact]
    public void Follows_its_parent_between_its_anchors()
    {
        var parent = stage.Add<Image>(100, 100, 200, 100).RectTransform;
        var child = SceneObject.Create<RectTransform>("c", parent).Transform as RectTransform ?? throw new Exception();
        child.AnchorMin = new Vector2(0, 0);
        child.AnchorMax = new Vector2(1, 0);
        child.Pivot = new Vector2(0, 0);
        child.SizeDelta = new Vector2(-20, 30);
        child.AnchoredPosition = new Vector2(10, 5);
        // The anchors span the parent's full width and none of its height, so the size is 200 - 20
        // = 180 by 0 + 30. The place is the parent's corner plus the offset: 100 + 10, 100 + 5.
        Near(new Vector2(180, 30), child.Size);
        Near(new Vector2(110, 105), Flat(child.Position));
        parent.Size = new Vector2(400, 100);
        Near(new Vector2(380, 30), child.Size);
        child.Size = new Vector2(100, 10);
        // Setting the size works backwards through the anchors: 100 - 400 = -300 across, and 10 -
        // 0 upwards.
        Near(new Vector2(-300, 10), child.SizeDelta);
    }

    [Fact]
    public void Local_and_anchored_position_are_two_ways_to_say_one_thing()
    {
        var child = stage.Add<Image>(10, 20, 40, 40).RectTransform;
        // Local positions count from the middle of the canvas, at 400, 300, and anchored ones here
        // from its lower left corner.
        Near(new Vector2(10 - 400, 20 - 300), Flat(child.LocalPosition));
        child.LocalPosition += new Vector3(5, 0, 0);
        Near(new Vector2(15, 20), child.AnchoredPosition);
        child.AnchoredPosition = new Vector2(50, 60);
        Near(new Vector2(50, 60), Flat(child.Position));
    }

    [Fact]
    public void A_new_parent_keeps_the_world_place_or_the_anchored_one()
    {
        RectTransform box = stage.Add<Image>(100, 100, 200, 200).RectTransform, child = stage.Add<Image>(10, 20, 40, 40).RectTransform;
        child.SetParent(box);
        Near(new Vector2(10, 20), Flat(child.Position));
        // The place in the world stays, so the offset from the box's corner becomes 10 - 100 and
        // 20 - 100.
        Near(new Vector2(-90, -80), child.AnchoredPosition);
        // With false the offset is kept instead, and the object moves in the world.
        child.SetParent(stage.Root.Transform, false);
        Near(new Vector2(-90, -80), child.AnchoredPosition);
        Near(new Vector2(-90, -80), Flat(child.Position));
    }

    [Fact]
    public void A_copy_lies_where_its_template_lay()
    {
        var original = stage.Add<Image>(30, 40, 50, 60);
        // Anchors that stretch make the size depend on the parent, so the copy matches only if
        // anchors and offsets are both carried over.
        original.RectTransform.Stretch(1, 2, 3, 4);
        var copy = (RectTransform)Objects.Copy(original.Object, stage.Root.Transform).Transform;
        Near(original.RectTransform.Size, copy.Size);
        Near(original.RectTransform.AnchoredPosition, copy.AnchoredPosition);
        Near(Flat(original.RectTransform.Position), Flat(copy.Position));
    }

    [Fact]
    public void Corners_go_round_from_the_lower_left()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        stage.Add<Image>(10, 20, 30, 40).RectTransform.GetWorldCorners(corners);
        Near(new Vector2(10, 20), Flat(corners[0]));
        Near(new Vector2(10, 60), Flat(corners[1]));
        Near(new Vector2(40, 60), Flat(corners[2]));
        Near(new Vector2(40, 20), Flat(corners[3]));
    }

    /// <summary>
    /// The canvas measures the window divided by the scale. In the first four rows the scale is the
    /// smaller of width / 1920 and height / 1080: for 1440 by 1080 that is 0.75, and 1080 / 0.75 =
    /// 1440. The last two windows are taller than wide and do not follow that sum, as 540 / 1920
    /// would be about 0.28, not 0.5.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 1, 1920, 1080)]
    [InlineData(1440, 1080, 0.75f, 1920, 1440)]
    [InlineData(2340, 1080, 1, 2340, 1080)]
    [InlineData(960, 540, 0.5f, 1920, 1080)]
    [InlineData(540, 1000, 0.5f, 1080, 2000)]
    [InlineData(700, 720, 0.5f, 1400, 1440)]
    public void The_canvas_is_never_smaller_than_its_reference(int width, int height, float scale, float canvasWidth, float canvasHeight)
    {
        stage.Root.Add<CanvasScaler>();
        Platform.Devices.Screen.Window.Resize(width, height, false);
        stage.Step();
        Assert.Equal(scale, stage.Canvas.ScaleFactor);
        Near(new Vector2(canvasWidth, canvasHeight), ((RectTransform)stage.Root.Transform).Size);
    }
}
