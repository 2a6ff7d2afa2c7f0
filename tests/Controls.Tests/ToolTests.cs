/*
 * Checks small helpers that sit on scene objects: sorting depth, pivot changes, a second placement
 * for high windows, and a button with a polygon as its outline. Each test builds its objects on a
 * new stage and reads the result from the platform's own components. Depths and placements that
 * are worked out during a frame are read only after stage.Step.
 */
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using Platform.Interface;
using Platform.Tests.Interface;
using Platform.World;

namespace Controls.Tests;

public sealed class ToolTests
{
    readonly Stage stage = new();

    [Fact]
    public void A_canvas_takes_its_place_above_the_nearest_canvas_and_can_be_touched()
    {
        var panel = stage.Add<Image>(0, 0, 100, 100).Object;
        var depth = panel.Add<UIDepth>();
        var inner = stage.Add<Image>(0, 0, 50, 50, panel).Object.Add<UIDepth>();
        // The inner order counts from the nearest canvas above, 2025 + 3 = 2028. It was set before
        // the outer one, so the sum has to be made after both are known.
        inner.order = 3;
        depth.Order = 2025;
        stage.Step();
        Assert.Equal((2025, 2028), (panel.Get<Canvas>()!.SortingOrder, inner.Object.Get<Canvas>()!.SortingOrder));
        Assert.NotNull(panel.Get<CanvasHits>());
    }

    [Fact]
    public void An_effect_keeps_the_order_inside_it_however_often_it_is_raised_copied_and_changed()
    {
        SceneObject effect = new("Effect", stage.Root.Transform);
        new SceneObject("Back", effect.Transform).Add<MeshRenderer>().SortingOrder = 1;
        new SceneObject("Front", effect.Transform).Add<MeshRenderer>().SortingOrder = 5;
        var depth = effect.Add<UIDepth>();
        (depth.isUI, depth.Order) = (false, 100);
        Assert.Equal([101, 105], Orders(effect));
        // Arrives after the first raise and still carries only its own order, so the next one must
        // give 200 + 2.
        new SceneObject("Late", effect.Transform).Add<MeshRenderer>().SortingOrder = 2;
        depth.Order = 200;
        Assert.Equal([201, 205, 202], Orders(effect));
        // The copy has to know the order each renderer had before raising. Adding 300 to the
        // present 201 would give 501 instead of 301.
        var copy = Objects.Copy(effect, stage.Root.Transform);
        copy.Get<UIDepth>()!.Order = 300;
        Assert.Equal([301, 305, 302], Orders(copy));

        static int[] Orders(SceneObject o) => [.. o.AllInChildren<Renderer>(true).ConvertAll(static r => r.SortingOrder)];
    }

    [Fact]
    public void A_new_pivot_leaves_the_rectangle_where_it_is()
    {
        var rect = stage.Add<Image>(100, 50, 200, 80).RectTransform;
        (rect.LocalScale, rect.LocalEulerAngles) = (new Vector3(2, 2, 1), new Vector3(0, 0, 30));
        // Rect.Max is local and changes with the pivot, so the corner is compared in world space.
        // Scale and rotation are set because a shift reckoned without them would miss.
        var before = rect.ToWorld(new Vector3(rect.Rect.Max, 0));
        rect.SetPivot(new Vector2(0.2f, 0.9f));
        Assert.Equal(0, Vector3.Distance(before, rect.ToWorld(new Vector3(rect.Rect.Max, 0))), 0.01f);
    }

    [Fact]
    public void What_hangs_elsewhere_in_a_high_window_returns_with_the_wide_one()
    {
        var rect = stage.Add<Image>(0, 0, 200, 80).RectTransform;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0, 1), new(0.5f, 1), new(0.5f, 0));
        var upright = rect.Object.Add<UprightRect>();
        (upright.anchor, upright.position) = (new(1, 1), new(-90, -70));
        // A script may go on moving it in between.
        rect.AnchoredPosition = new(12, -40);
        // Each shape comes up twice, to show that the high placement is never stored as the wide
        // one. What returns is the position last set by hand, (12, -40).
        foreach (var (width, height) in ((int, int)[])[(600, 800), (800, 600), (600, 800), (800, 600)])
        {
            Screen.Window.Resize(width, height, false);
            stage.Step();
            Assert.Equal(width < height ? (new(1, 1), new(1, 1), new(1, 1), new(-90, -70)) : (new(0, 1), new(0.5f, 1), new(0.5f, 0), new Vector2(12, -40)),
                (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.AnchoredPosition));
        }
    }

    [Fact]
    public void A_button_is_hit_inside_its_polygon_only()
    {
        SceneObject o = new();
        o.Transform.Position = new Vector3(100, 100, 0);
        // The points are local to the object, so the triangle stands at 100, 100 on the stage.
        // (108, 108) is within its bounding box but beyond the slanting side, as 8 + 8 exceeds 10,
        // and (2, 2) would hit only if the object's position were ignored.
        o.Add<Platform.Collisions.PolygonCollider2D>().Points = [new(0, 0), new(10, 0), new(0, 10)];
        var button = o.Add<UnregularButtonWithCollider>();
        stage.Step();
        Assert.True(button.CheckClickPoint(new(102, 102)));
        Assert.False(button.CheckClickPoint(new(108, 108)));
        Assert.False(button.CheckClickPoint(new(2, 2)));
    }
}
