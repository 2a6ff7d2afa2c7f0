/*
 * Draws interface elements to a recording device and checks the calls that result: how many, how
 * large, in which order and with which state. Frame runs a single frame and returns the triangles
 * of each call, which is what most comparisons use. Corners and Edges hook into mesh building
 * where the points themselves matter. The device has to be in place before the Stage is made, and
 * Dispose resets the static state for tests that follow.
 */
using System;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;
using Platform.Text;

namespace Platform.Tests.Interface;

public sealed class DrawingTests : IDisposable
{
    readonly NullGraphics device = new() { Keep = true };
    readonly Stage stage;

    public DrawingTests()
    {
        FrameLoop.Reset();
        Gpu.Device = device;
        stage = new Stage();
    }

    public void Dispose()
    {
        FrameLoop.Reset();
        Gpu.Device = new NullGraphics();
    }

    // Draw calls of one frame: number of triangles in each.
    int[] Frame()
    {
        // Without this the calls of earlier frames would be counted too.
        device.Calls.Clear();
        stage.Step();
        return [.. device.Calls.Select(c => c.Count / 3)];
    }

    [Fact]
    public void Two_thousand_elements_at_rest_cost_no_upload_and_no_garbage()
    {
        for (var i = 0; i < 1000; i++)
        {
            // A grid of 40 columns with gaps between the cells, so i = 41 goes to (20, 24). No
            // cell covers another, which lets the images and the labels merge.
            var image = stage.Add<Image>(i % 40 * 20, i / 40 * 24, 18, 22);
            var label = stage.Add<Label>(0, 0, 18, 22, image.Object);
            (label.Text, label.FontSize) = ("墨", 12);
        }
        stage.Step(3);
        // One call for the thousand images and one for the thousand labels.
        Assert.Equal(2, Frame().Length);
        // Recorded calls would themselves count as garbage.
        device.Keep = false;
        // Lets everything reach its final size before the counters are read.
        stage.Step(100);
        long uploaded = device.Uploaded, allocated = GC.GetAllocatedBytesForCurrentThread();
        stage.Step(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - allocated);
        Assert.Equal(uploaded, device.Uploaded);
    }

    // Looks at the corners of a text.
    sealed class Corners : Component, IMeshModifier
    {
        public Vector3 Low, High;

        /// <summary>
        /// Points 0 and 2 are opposite corners of the first quad.
        /// </summary>
        public void ModifyMesh(MeshBuilder mesh) => (Low, High) = (mesh[0].Position, mesh[2].Position);
    }

    [Fact]
    public void The_largest_signs_keep_their_size_and_place()
    {
        Corners Sign(float size)
        {
            var label = stage.Add<Label>(0, 0, 800, 800);
            (label.Text, label.FontSize, label.Align) = ("墨", size, TextAlign.MiddleCenter);
            return label.Object.Add<Corners>();
        }
        Corners small = Sign(200), large = Sign(800);
        stage.Step();
        // 800 is four times 200, so the large sign should be four times the small one, within 20
        // units.
        Assert.InRange(Vector3.Distance(large.High - large.Low, (small.High - small.Low) * 4), 0, 20);
        // The sum of two corners is twice the middle, and (800, 800) is twice the middle of the
        // label. The difference is the sign's doubled offset, which must grow by four as well.
        Assert.InRange(Vector3.Distance(large.High + large.Low - new Vector3(800, 800, 0), (small.High + small.Low - new Vector3(800, 800, 0)) * 4), 0, 20);
    }

    [Fact]
    public void Elements_join_one_call_only_where_nothing_between_them_is_covered()
    {
        // A texture of its own keeps this element out of the images' call.
        Texture other = new("other", 4, 4, []);
        stage.Add<Image>(0, 0, 50, 50);
        stage.Add<RawImage>(100, 0, 50, 50).Texture = other;
        stage.Add<Image>(200, 0, 50, 50);
        // The third element covers nothing of the second, so it may join the first: 2 + 2
        // triangles, then 2.
        Assert.Equal([4, 2], Frame());
        // Spans 120 to 170 and so covers part of the element at 100 to 150; drawn with the first
        // call it would end up beneath it.
        stage.Add<Image>(120, 0, 50, 50);
        Assert.Equal([4, 2, 2], Frame());
    }

    [Fact]
    public void A_rectangle_cuts_what_crosses_its_edge_and_drops_what_lies_outside()
    {
        var window = stage.Add<RectMask>(0, 0, 100, 100);
        var inside = stage.Add<Image>(10, 10, 50, 50, window.Object);
        stage.Add<Image>(200, 10, 50, 50, window.Object);
        Assert.Equal([2], Frame());
        // Now spans 80 to 130 across the mask's edge at 100. Cutting the triangles there adds
        // points, hence more than two triangles.
        inside.RectTransform.AnchoredPosition = new Vector2(80, 10);
        var cut = Frame();
        Assert.Single(cut);
        Assert.True(cut[0] > 2);
        // Ends at -10, wholly outside, so there is not even an empty call.
        inside.RectTransform.AnchoredPosition = new Vector2(-60, 10);
        Assert.Empty(Frame());
    }

    [Fact]
    public void What_is_drawn_elsewhere_is_still_touched_at_its_own_place()
    {
        var window = stage.Add<RectMask>(0, 0, 100, 100);
        var image = stage.Add<Image>(10, 10, 50, 50, window.Object);
        // Shifts the drawing out of the mask, so nothing is drawn, while the hit test keeps to the
        // layout position.
        image.Object.Add<CanvasShift>().Offset = new Vector2(200, 0);
        Assert.Empty(Frame());
        Assert.Same(image, HitTest.First(new Vector2(20, 20), out _));
    }

    [Fact]
    public void A_shape_masks_its_children_between_its_opening_and_closing()
    {
        var shape = stage.Add<Image>(0, 0, 100, 100);
        shape.Object.Add<Mask>();
        stage.Add<Image>(10, 10, 10, 10, shape.Object);
        stage.Add<Image>(300, 10, 10, 10);
        Frame();
        // The shape's own picture, the shape again to open the stencil, the child, the shape to
        // close it, then the image outside the mask.
        Assert.Equal([Stencil.Off, Stencil.Enter, Stencil.Inside, Stencil.Leave, Stencil.Off], device.Calls.Select(c => c.State.Stencil));
        // Opening writes to the stencil alone; with colour the shape would be painted twice.
        Assert.Equal(Channels.None, device.Calls[1].State.Channels);
    }

    [Fact]
    public void The_picture_of_a_mask_lies_over_what_it_masks()
    {
        var shape = stage.Add<Image>(100, 0, 200, 100);
        // The right half of the atlas: u from 4 / 8 = 0.5 to 1, v from 0 to 1.
        shape.Sprite = new Sprite(new Texture("atlas", 8, 4, []), new Vector2(4, 0), new Vector2(4));
        shape.Object.Add<Mask>();
        stage.Add<Image>(10, 10, 10, 10, shape.Object);
        Frame();
        var program = device.Calls.Single(c => c.State.Stencil == Stencil.Inside).Program;
        Vector4 u = new(device.Uniform(program, "_MaskU")), v = new(device.Uniform(program, "_MaskV"));
        // Each uniform is a row that turns a position into one texture coordinate by a dot
        // product.
        Vector2 At(float x, float y) => new(Vector4.Dot(u, new Vector4(x, y, 0, 1)), Vector4.Dot(v, new Vector4(x, y, 0, 1)));
        // The lower left corner of the shape must meet the start of the sprite and the upper right
        // corner its end.
        Assert.Equal((new Vector2(0.5f, 0), new Vector2(1, 1)), (At(100, 0), At(300, 100)));
    }

    [Fact]
    public void Canvases_draw_by_sorting_order_then_by_hierarchy()
    {
        // The textures differ so that each call can be traced to its canvas.
        Texture[] textures = [.. Enumerable.Range(0, 3).Select(i => new Texture($"{i}", 4, 4, []))];
        Canvas[] canvases = [.. textures.Select(t =>
        {
            var image = stage.Add<RawImage>(0, 0, 10, 10);
            image.Texture = t;
            var canvas = image.Object.Add<Canvas>();
            canvas.OverrideSorting = true;
            return canvas;
        })];
        // The orders are 1, 0, 0, so the canvases draw as 1, 2, 0, the equal ones by hierarchy.
        canvases[0].SortingOrder = 1;
        Frame();
        int[] order = [.. device.Calls.Select(c => c.Texture)];
        canvases[2].SortingOrder = -1;
        canvases[0].SortingOrder = 0;
        Frame();
        // The orders are now 0, 0, -1, so the canvases draw as 2, 0, 1. As the noted textures
        // belong to 1, 2, 0, that is entries 1, 2, 0 of the list.
        Assert.Equal([order[1], order[2], order[0]], device.Calls.Select(c => c.Texture));
    }

    [Fact]
    public void Images_have_the_points_of_their_kind()
    {
        Sprite framed = new(new Texture("frame", 30, 30, []), Vector2.Zero, new Vector2(30)) { Border = new Vector4(10) };
        var image = stage.Add<Image>(0, 0, 100, 100);
        (image.Sprite, image.Kind) = (framed, ImageKind.Sliced);
        // The border splits the image into three by three cells of two triangles each.
        Assert.Equal([18], Frame());
        image.Kind = ImageKind.Tiled;
        Assert.Equal([32], Frame());
        (image.Kind, image.FillMethod, image.FillAmount) = (ImageKind.Filled, FillMethod.Radial360, 0.5f);
        // From one edge's middle over two corners to the opposite one.
        Assert.Equal([3], Frame());
        image.FillAmount = 0;
        // An empty fill makes no call at all.
        Assert.Empty(Frame());
    }

    sealed class Edges : Component, IMeshModifier
    {
        public float[] Across { get; private set; } = [];
        /// <summary>
        /// Keeps each x once and sorted, so the result shows where the mesh is divided, whatever
        /// the order of its points.
        /// </summary>
        public void ModifyMesh(MeshBuilder mesh) => Across = [.. mesh.Vertices.ToArray().Select(v => v.Position.X).Distinct().Order()];
    }

    [Fact]
    public void A_filling_bar_keeps_the_end_of_its_sprite_at_every_density()
    {
        // 40 units long with an end of 10, and a shadow of 2 units around it.
        Sprite stroke = new(new Texture("stroke", 88, 28, []), Vector2.Zero, new Vector2(88, 28)) { Density = 2, Border = new Vector4(4, 0, 24, 0), Padding = new Vector4(-4) };
        var image = stage.Add<Image>(0, 0, 100, 10);
        var edges = image.Object.Add<Edges>();
        (image.Sprite, image.Kind, image.FillAmount) = (stroke, ImageKind.Filled, 0.5f);
        // Makes x count from the left edge of the bar.
        image.RectTransform.Pivot = Vector2.Zero;
        Frame();
        // With the shadow the full picture runs from -2 to 102, and half of its 104 units ends at
        // 50. The end piece is 24 / 2 = 12 wide and keeps that width, so it starts at 38; the left
        // border takes 4 / 2 = 2.
        Assert.Equal([-2, 0, 38, 50], edges.Across);
        // The size without the shadow, in units: (88 - 8) / 2 by (28 - 8) / 2.
        Assert.Equal(new Vector2(40, 10), stroke.Extent);
    }
}
