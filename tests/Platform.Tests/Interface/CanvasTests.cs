/*
 * Tests canvases that are shown by a camera of their own: their scale, layout, hit order and
 * behaviour on waking. Root builds such a canvas with the camera as its child, and Stage supplies
 * the frames and a root for the nested case. Loop, device and screen are static, so the
 * constructor sets them up in order and Dispose resets the loop and replaces the device. The
 * window of 1440 by 1080 pixels leads to the scale of 0.75 that several tests expect.
 */
using System;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using Platform.Interface;

namespace Platform.Tests.Interface;

public sealed class CanvasTests : IDisposable
{
    readonly NullGraphics device = new();
    readonly Stage stage;

    public CanvasTests()
    {
        FrameLoop.Reset();
        Gpu.Device = device;
        stage = new Stage();
        Screen.Window.Resize(1440, 1080, false);
    }

    public void Dispose()
    {
        FrameLoop.Reset();
        Gpu.Device = new NullGraphics();
    }

    // The camera hangs below the canvas that it shows.
    static Canvas Root(Vector3 place, float depth)
    {
        var root = SceneObject.Create<RectTransform>($"Root {depth}");
        root.Transform.Position = place;
        var camera = new SceneObject("Camera", root.Transform).Add<Camera>();
        (camera.Orthographic, camera.Depth) = (true, depth);
        root.Add<CanvasScaler>();
        var canvas = root.Add<Canvas>();
        canvas.Camera = camera;
        root.Add<CanvasHits>();
        return canvas;
    }

    [Fact]
    public void A_canvas_with_its_camera_below_it_stays_where_it_is_and_is_seen_whole()
    {
        // The camera is a child of the canvas, so a canvas that moved itself in front of its
        // camera would carry the camera along and never settle.
        var canvas = Root(new Vector3(1000, 1000, -200), 0);
        var corner = stage.Add<Image>(0, 0, 108, 108, canvas.Object);
        stage.Step(3);
        Assert.Equal(new Vector3(1000, 1000, -200), canvas.Transform.Position);
        // 1440 / 0.75 = 1920 and 1080 / 0.75 = 1440.
        Assert.Equal(new Vector2(1920, 1440), ((RectTransform)canvas.Transform).Size);
        Assert.Equal(0.75f, canvas.ScaleFactor);
        Span<Vector3> corners = stackalloc Vector3[4];
        corner.RectTransform.GetWorldCorners(corners);
        // World units, not pixels: 108 of the canvas's 1440 units of height are 0.075 of a view 10
        // units high.
        Assert.Equal(0.75f, corners[2].X - corners[0].X, 3);
        var pixel = canvas.Camera!.WorldToScreen(corners[2]);
        // 108 canvas units at a scale of 0.75 are 81 pixels, so the hits below test one pixel
        // inside and one outside.
        Assert.Equal(81, pixel.X, 1);
        Assert.Equal(81, pixel.Y, 1);
        Assert.Same(corner, HitTest.First(new Vector2(80, 80), out var camera));
        Assert.Same(canvas.Camera, camera);
        Assert.Null(HitTest.First(new Vector2(82, 80), out _));

        var uploaded = device.Uploaded;
        stage.Step(20);
        // Nothing changed in these frames, so no geometry may be sent again.
        Assert.Equal(uploaded, device.Uploaded);
    }

    [Fact]
    public void The_camera_that_draws_later_is_hit_first()
    {
        Canvas late = Root(new Vector3(2000, 1000, -200), 2), early = Root(new Vector3(1000, 1000, -200), 1);
        // A high sorting order must not outweigh the camera's depth, which is compared first.
        early.SortingOrder = 100;
        Image above = stage.Add<Image>(0, 0, 100, 100, late.Object), below = stage.Add<Image>(0, 0, 100, 100, early.Object);
        stage.Step(2);
        Assert.Same(above, HitTest.First(new Vector2(5, 5), out _));
        // Now below the other camera's depth of 1, so the order of hits turns round.
        late.Camera!.Depth = 0;
        stage.Step();
        Assert.Same(below, HitTest.First(new Vector2(5, 5), out _));
    }

    [Fact]
    public void Another_window_size_lays_the_canvas_out_anew()
    {
        var canvas = Root(default, 0);
        var filling = stage.Add<Image>(0, 0, 10, 10, canvas.Object);
        filling.RectTransform.Stretch();
        Screen.Window.Resize(2340, 1080, false);
        stage.Step(2);
        // At this window size a canvas unit is one pixel, so the stretched image is 2340 wide and
        // the last pixel still hits it.
        Assert.Equal(2340, filling.RectTransform.Size.X, 2);
        Assert.Same(filling, HitTest.First(new Vector2(2339, 1079), out _));
    }

    /// <summary>
    /// Notes the scale at the moment of its own creation, before any frame could correct it.
    /// </summary>
    sealed class ScaleReader : Component
    {
        public float Scale;
        protected override void OnCreate() => Scale = Canvas.Above(Transform)!.ScaleFactor;
    }

    /// <summary>
    /// With 0 the panel gets its parent before any frame runs; with 2 it has been a canvas at the
    /// top for two frames, which could have overwritten its layout.
    /// </summary>
    [Theory, InlineData(0), InlineData(2)]
    public void A_panel_with_a_canvas_keeps_its_shape_when_it_wakes_at_the_top_and_is_hung_below_another(int framesBetween)
    {
        var template = SceneObject.Create<RectTransform>("Panel");
        // Inactive while it is put together, so the copy is what wakes first.
        template.SetActive(false);
        template.Add<Canvas>();
        var shape = (RectTransform)template.Transform;
        (shape.AnchorMin, shape.AnchorMax, shape.Pivot) = (Vector2.Zero, Vector2.One, new Vector2(0.5f, 1));
        (shape.SizeDelta, shape.AnchoredPosition) = (new Vector2(-40, -20), new Vector2(3, -10));
        var panel = (RectTransform)Objects.Copy(template).Transform;
        panel.Object.SetActive(true);
        stage.Step(framesBetween);
        panel.SetParent(stage.Root.Transform, false);
        stage.Step();
        Assert.Equal((Vector2.Zero, Vector2.One, new Vector2(0.5f, 1)), (panel.AnchorMin, panel.AnchorMax, panel.Pivot));
        // Anchors from zero to one make the size that of the parent plus SizeDelta: 1440 - 40 =
        // 1400 and 1080 - 20 = 1060.
        Assert.Equal((new Vector2(1400, 1060), new Vector2(3, -10), Vector3.One), (panel.Size, panel.AnchoredPosition, panel.LocalScale));
    }

    [Fact]
    public void What_wakes_with_a_canvas_finds_its_scale_also_when_the_scaler_stands_behind()
    {
        var root = SceneObject.Create<RectTransform>("Root");
        root.SetActive(false);
        root.Add<Canvas>();
        var reader = new SceneObject("Child", root.Transform).Add<ScaleReader>();
        // Added after the child, yet the child's OnCreate must already see its scale once the root
        // is activated.
        root.Add<CanvasScaler>();
        root.SetActive(true);
        Assert.Equal(0.75f, reader.Scale);

        var made = SceneObject.Create<RectTransform>("Made").Add<Canvas>();
        // Here the canvas is already awake, and the scale has to follow without a frame in
        // between.
        made.Object.Add<CanvasScaler>();
        Assert.Equal(0.75f, made.ScaleFactor);
    }
}
