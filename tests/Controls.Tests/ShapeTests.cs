/*
 * Checks how graphics build their meshes and which points they take as touched, along with the
 * clip rectangle that a mask hands to the effects and texts beneath it. xUnit makes a new instance
 * for every test case, so each one works on a stage of its own. Circle and Guide open the
 * protected OnPopulateMesh through Build, which lets a test look at a mesh without waiting for a
 * frame. Where the result depends on a frame having run, the test calls stage.Step first. Effect
 * and Cut serve the mask tests: one hangs a particle system under the mask, the other reads back
 * the rectangle it was given.
 */
using System;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;
using Platform.Particles;
using Platform.Tests.Interface;

namespace Controls.Tests;

/// <summary>What is drawn and where it takes touches: circles, gradients, the guide's hole, the rectangle of effects.</summary>
public sealed class ShapeTests
{
    readonly Stage stage = new();

    /// <summary>
    /// The numbers follow from 30 steps round the circle. Filled, the points are the centre plus
    /// the rim: half gives 1 + 15 points and 14 triangles, while 0.999 is rounded down to 29 rim
    /// points. Hollow, each rim point is doubled and each step takes two triangles, so half gives 2
    /// * 15 points and 2 * 14 triangles.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 31, 30), InlineData(true, 0.5f, 16, 14), InlineData(true, 0.999f, 30, 28)]
    [InlineData(false, 1, 60, 60), InlineData(false, 0.5f, 30, 28)]
    public void A_circle_has_as_many_points_as_its_share_asks_for(bool fill, float share, int points, int triangles)
    {
        var circle = stage.Add<Circle>(0, 0, 200, 200);
        (circle.fill, circle.fillPercent) = (fill, share);
        var mesh = circle.Build();
        Assert.Equal((points, triangles * 3), (mesh.VertexCount, mesh.Indices.Length));
        // Only a full disc has a closing triangle, from the last rim point 30 over the centre 0
        // back to the first rim point 1.
        if (fill && share == 1) Assert.Equal([30, 0, 1], mesh.Indices[^3..].ToArray());
        // Without segments the mesh has to come out empty instead of failing.
        circle.segements = 0;
        Assert.Equal(0, circle.Build().VertexCount);
    }

    [Fact]
    public void A_ring_takes_touches_on_itself_only_and_its_picture_covers_the_circle()
    {
        // With the pivot in the middle and the position at 200, the circle spans 100 to 300 on
        // both axes.
        var circle = stage.Add<Circle>(100, 100, 200, 200);
        ((RectTransform)circle.Transform).Pivot = new Vector2(0.5f);
        ((RectTransform)circle.Transform).AnchoredPosition = new Vector2(200);
        // No frame has run yet, so the whole rectangle still counts, even this corner some 134
        // units from the centre of a circle with radius 100.
        Assert.True(circle.IsHit(new Vector2(105, 105), null));
        circle.sprite = new Sprite(new Texture("Sheet", 100, 50, new byte[100 * 50 * 4]), new Vector2(0, 0), new Vector2(50, 50));
        (circle.fill, circle.thickness) = (false, 900);
        // The frame limits the thickness to the radius: 900 becomes 100, half of the width.
        stage.Step();
        Assert.Equal(100, circle.thickness);
        // Squeezed by its parent.
        circle.RectTransform.SizeDelta = new Vector2(-50, 200);
        stage.Step();
        // A negative width must not lead to a negative thickness, so the lower limit is 0.
        Assert.Equal(0, circle.thickness);
        circle.RectTransform.SizeDelta = new Vector2(200);
        circle.thickness = 20;
        var mesh = circle.Build();
        // The ring now lies between the radii 80 and 100. The three points are about 134, 90 and
        // 0.5 units from the centre: outside, on the ring and in its hole.
        Assert.Equal([false, true, false], ((float[])[105, 110, 200]).Select(x => circle.IsHit(new Vector2(x, x == 105 ? 105 : 200.5f), null)));
        // The sprite is the left half of its sheet, so U runs from 0 to 0.5. Point 1 is the outer
        // one at the far right, at half height; the leftmost point must come down to 0.
        Assert.Equal(new Vector2(0.5f, 0.5f), mesh[1].Uv);
        Assert.InRange(mesh.Vertices.ToArray().Min(static v => v.Uv.X), 0, 0.001f);
    }

    /// <summary>
    /// The quad is grey 128 and the gradient runs from black below to white above. Multiply gives 0
    /// and 128, Add gives 128 and a sum held at 255, and value 2 puts the gradient's colour in
    /// place of the grey. An offset of 0.5 makes the upper edge read the gradient's middle, hence
    /// 128.
    /// </summary>
    [Theory]
    [InlineData(UIGradientController.BlendMode.Multiply, 0, 0, 128)]
    [InlineData(UIGradientController.BlendMode.Add, 0, 128, 255)]
    [InlineData((UIGradientController.BlendMode)2, 0, 0, 255)]
    // From the middle on it begins.
    [InlineData((UIGradientController.BlendMode)2, 0.5f, 0, 128)]
    public void A_gradient_runs_along_the_graphic(UIGradientController.BlendMode blend, float offset, int low, int high)
    {
        var gradient = stage.Add<UIGradientController>(0, 0, 100, 100);
        (gradient._gradientType, gradient._blendMode, gradient._offset) = (UIGradientController.GradientType.Vertical, blend, offset);
        gradient._gradientColor = new([new(0, Color.Black), new(1, Color.White)]);
        MeshBuilder mesh = new();
        mesh.AddQuad(default, new Vector2(10), default, new Color32(128, 128, 128));
        gradient.ModifyMesh(mesh);
        // The quad's corners come in the order lower, upper, upper, lower.
        Assert.Equal([low, high, high, low], mesh.Vertices.ToArray().Select(static v => (int)v.Color.R));
        mesh.Clear();
        // A quad without any extent has no height to spread the gradient over; its four corners
        // must still agree on one colour.
        mesh.AddQuad(default, default, default, Color32.White);
        gradient.ModifyMesh(mesh);
        Assert.Equal(3, mesh.Vertices.ToArray().Count(v => v.Color == mesh[0].Color) - 1);
    }

    [Fact]
    public void A_gradient_that_comes_or_goes_later_is_seen_at_once()
    {
        var circle = stage.Add<Circle>(0, 0, 100, 100);
        stage.Step();
        var drawn = circle.Drawn;
        var gradient = circle.Object.Add<UIGradientController>();
        stage.Step();
        Assert.Equal(drawn + 1, circle.Drawn);
        gradient.Enabled = false;
        // Two frames pass but only one more drawing is expected, so the change triggers a single
        // rebuild and not one per frame.
        stage.Step(2);
        Assert.Equal(drawn + 2, circle.Drawn);
    }

    [Fact]
    public void Guidance_lets_touches_through_to_its_target_only()
    {
        var mask = stage.Add<Guide>(0, 0, 800, 600);
        var button = (RectTransform)stage.Add<Image>(100, 200, 50, 30).Transform;
        mask.Transform.SetAsLastSibling();
        Vector2 inside = new(120, 210), outside = new(300, 300);
        // Without a target there is no hole: the mask takes every touch and is a plain quad.
        Assert.True(mask.IsHit(inside, null));
        Assert.Equal(4, mask.Build().VertexCount);
        mask.SetTarget(button);
        Assert.Equal((false, true), (mask.IsHit(inside, null), mask.IsHit(outside, null)));
        var mesh = mask.Build();
        // Four outer and four inner points enclose the hole, with two triangles on each of the
        // four sides making 24 indices. The inner points start at number 4 with the button's
        // corner at x 100 and y 200 + 30.
        Assert.Equal((8, 24, new Vector3(100, 230, 0)), (mesh.VertexCount, mesh.Indices.Length, mesh[4].Position));
        // As a skeleton the mask takes touches inside the hole as well.
        mask.SetIsSkeleton(true);
        Assert.True(mask.IsHit(inside, null));
        // It doesn't follow the target, but the window.
        button.AnchoredPosition += new Vector2(10, 0);
        Assert.Equal(100, mask.Build()[4].Position.X);
        mask.RectTransform.Size = new Vector2(900, 600);
        // Resizing the mask makes it measure the target again, and only now does the hole show the
        // button's shift from 100 to 110.
        Assert.Equal(110, mask.Build()[4].Position.X);
        mask.SetTarget(null);
        Assert.Equal(4, mask.Build().VertexCount);
    }

    [Fact]
    public void Effects_are_cut_to_where_the_mask_was_measured_and_keep_their_other_values()
    {
        var mask = stage.Add<UIEffectMask>(100, 50, 300, 200);
        var early = Effect(mask);
        PropertyBlock values = new();
        // The mask writes into the same property block, so this value shows whether it keeps what
        // was there.
        values.Set("_Opacity", 0.5f);
        early.SetBlock(values);
        stage.Step();
        // The rectangle is given as its two corners: 100 + 300 = 400 and 50 + 200 = 250.
        Assert.Equal(new Vector4(100, 50, 400, 250), Cut(early));
        early.GetBlock(values);
        Assert.Equal(0.5f, values.GetFloat("_Opacity"));
        var late = Effect(mask);
        // An effect added after the mask was measured has no rectangle until the mask is told
        // about it.
        Assert.Equal(default, Cut(late));
        mask.UpdateEffectObject(late.Object);
        Assert.Equal(400, Cut(late).Z);
        ((RectTransform)mask.Transform).AnchoredPosition += new Vector2(10, 0);
        stage.Step();
        // Moving the mask alone changes nothing; the effects keep the old rectangle until
        // UpdateSize measures again.
        Assert.Equal(100, Cut(early).X);
        mask.UpdateSize();
        Assert.Equal(110, Cut(early).X);
        mask.ClipParticleTrailMat = true;
        mask.UpdateChildren();
        Assert.Equal(110, Cut(late).X);
    }

    [Fact]
    public void A_cut_text_leaves_the_material_of_all_others_alone()
    {
        var mask = stage.Add<UIEffectMask>(100, 50, 300, 200);
        RichLabel cut = stage.Add<RichLabel>(0, 0, 10, 10, mask.Object), other = stage.Add<RichLabel>(0, 0, 10, 10);
        cut.Object.Add<UIRichTextCustomMask>().UseCustomMask(true);
        stage.Step();
        Assert.Equal(400, cut.SharedFontMaterial.GetFloat("_MaxX"));
        // The values must go into a material of the cut text's own, since a shared one would cut
        // the other label too.
        Assert.False(other.SharedFontMaterial.Values.Has("_MaxX"));
    }

    ParticleSystem Effect(UIEffectMask mask) => new SceneObject("Effect", mask.Transform).Add<ParticleSystem>();

    static Vector4 Cut(Renderer renderer)
    {
        PropertyBlock block = new();
        renderer.GetBlock(block);
        return new(block.GetFloat("_MinX"), block.GetFloat("_MinY"), block.GetFloat("_MaxX"), block.GetFloat("_MaxY"));
    }

    sealed class Circle : CircleImage
    {
        public int Drawn { get; private set; }

        public MeshBuilder Build() => Built(OnPopulateMesh);

        /// <summary>
        /// Counts every build, whether a frame or Build asked for it, so a test that compares Drawn
        /// should not call Build in between.
        /// </summary>
        protected override void OnPopulateMesh(MeshBuilder mesh)
        {
            Drawn++;
            base.OnPopulateMesh(mesh);
        }
    }

    sealed class Guide : GuideMask
    {
        public MeshBuilder Build() => Built(OnPopulateMesh);
    }

    static MeshBuilder Built(Action<MeshBuilder> build)
    {
        MeshBuilder mesh = new();
        build(mesh);
        return mesh;
    }
}
