/*
 * Renders small scenes into a graphics device that only records its draw calls, then reads from
 * the record what was drawn, in which order and with which clip. NewCamera and NewThing build the
 * scene, and Drawn runs one frame and turns the calls back into object names. Other tests check
 * the mapping between world and screen, the life of materials, the logging of faults and the
 * memory a frame takes. The device must keep its calls for the record to exist, so only the
 * allocation test switches that off.
 */
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using Platform.Maths;
using Platform.World;

namespace Platform.Tests.World;

public class CameraTests
{
    readonly NullGraphics device = new() { Keep = true };

    public CameraTests()
    {
        Gpu.Device = device;
        FrameLoop.Reset();
    }

    static Camera NewCamera(Vector3 at)
    {
        var o = new SceneObject("Camera");
        o.Transform.Position = at;
        return o.Add<Camera>();
    }

    /// <summary>
    /// Each thing gets a mesh of its own, because Drawn tells things apart by the handle of their
    /// mesh.
    /// </summary>
    static MeshRenderer NewThing(string name, Vector3 at, Material material)
    {
        var mesh = new Mesh(name);
        mesh.SetPositions([new(-1, -1, 0), new(0, 1, 0), new(1, -1, 0)]);
        var o = new SceneObject(name);
        o.Transform.Position = at;
        var r = o.Add<MeshRenderer>();
        (r.Mesh, r.SharedMaterials) = (mesh, [material]);
        return r;
    }

    /// <summary>
    /// Earlier calls are cleared first, so the result holds one frame in drawing order. Pass every
    /// thing that may be drawn: a call with an unknown mesh makes First throw.
    /// </summary>
    string[] Drawn(params MeshRenderer[] things)
    {
        device.Calls.Clear();
        FrameLoop.Step(0.02f);
        return [.. device.Calls.Select(c => things.First(t => t.Mesh!.Handle == c.Mesh).Object.Name)];
    }

    [Fact]
    public void A_rectangle_of_the_world_cuts_whoever_names_it()
    {
        Screen.Window = new NullWindow();
        var camera = NewCamera(new(1000, 0, -10));
        camera.Orthographic = true;
        Material material = new(Shader.Find("Effect")!);
        MeshRenderer free = NewThing("free", new(1000, 0, 0), material), cut = NewThing("cut", new(1000, 0, 0), material);
        PropertyBlock area = new();
        foreach (var (name, value) in new[] { ("_MinX", 999f), ("_MinY", -1f), ("_MaxX", 1002f), ("_MaxY", 2f) }) area.Set(name, value);
        cut.SetBlock(area);
        Assert.Equal(["free", "cut"], Drawn(free, cut));
        // One unit is 72 pixels here. The area begins 1 unit left of and below the camera's centre
        // at 640, 360 and is 3 units wide and high, so 216 pixels. Its Y counts from the bottom.
        // The other thing shares the material but has no block, and so no clip.
        Assert.Equal([null, new PixelRect(640 - 72, 360 - 72, 216, 216)], device.Calls.Select(c => c.Clip));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_point_and_the_ray_through_its_pixel_meet(bool orthographic)
    {
        var camera = NewCamera(new(3, 4, -10));
        camera.Orthographic = orthographic;
        camera.Transform.LookAt(new(1, 0, 2));
        Vector3 point = new(2, 1, 3), screen = camera.WorldToScreen(point);

        // WorldToScreen gives the depth as Z, which ScreenToWorld needs to find the same point
        // again.
        Assert.True(Vector3.Distance(point, camera.ScreenToWorld(screen)) < 1e-3f);
        // A point behind the camera is told by its negative Z.
        Assert.True(camera.WorldToScreen(camera.Transform.Position - camera.Transform.Forward).Z < 0);
    }

    [Fact]
    public void Right_and_up_in_the_world_are_right_and_up_on_the_screen()
    {
        var camera = NewCamera(default);
        var p = camera.WorldToScreen(new(1, 1, 5));
        Assert.True(p.X > Screen.Width / 2f && p.Y > Screen.Height / 2f);
        Assert.Equal(5, p.Z);
    }

    [Fact]
    public void Scaled_parents_move_a_camera_and_do_not_stretch_its_view()
    {
        var rig = new SceneObject("Rig");
        var camera = NewCamera(default);
        camera.Transform.SetParent(rig.Transform, false);
        camera.Transform.LocalPosition = new(0, 0, -1);
        rig.Transform.LocalScale = new(20);
        Assert.Equal(new Vector3(0, 0, -20), camera.Transform.Position);
        // The scale moves the camera to 20 units away, and the depth must be these 20: were the
        // view scaled as well, it would come out as 1.
        Assert.Equal(20, camera.WorldToScreen(default).Z, 3);
    }

    [Fact]
    public void Solid_comes_before_clear_and_clear_things_from_far_to_near_unless_sorted()
    {
        NewCamera(new(0, 0, -10));
        Material solid = new(Shader.Find("Unlit")!), clear = new(Shader.Find("Effect")!);
        MeshRenderer near = NewThing("near", new(0, 0, 1), clear), far = NewThing("far", new(0, 0, 5), clear), wall = NewThing("wall", new(0, 0, 9), solid);
        Assert.Equal(["wall", "far", "near"], Drawn(near, far, wall));

        // The sorting order goes before the distance, so the farther thing is now drawn last.
        far.SortingOrder = 1;
        Assert.Equal(["wall", "near", "far"], Drawn(near, far, wall));
    }

    [Fact]
    public void The_sky_comes_behind_what_is_solid_and_before_what_is_clear()
    {
        var camera = NewCamera(new(0, 0, -10));
        Material solid = new(Shader.Find("Unlit")!), clear = new(Shader.Find("Effect")!), sky = new(Shader.Find("Picture/Behind")!);
        // The clear thing is made first and stands at the same place as the solid one, so neither
        // age nor distance can bring about the expected order.
        NewThing("near", default, clear);
        NewThing("wall", default, solid);
        (camera.Clear, camera.Sky) = (ClearMode.Sky, sky);
        FrameLoop.Step(.02f);
        // The sky belongs to no renderer and has no name for Drawn to find, so the calls are
        // compared by the state of their pass.
        Assert.Equal(new[] { solid, sky, clear }.Select(material => material.Shader.Passes[0].State), device.Calls.Select(call => call.State));
    }

    [Fact]
    public void A_camera_leaves_out_what_is_behind_it_too_far_for_its_layer_or_masked()
    {
        var camera = NewCamera(new(0, 0, -10));
        Material m = new(Shader.Find("Unlit")!);
        MeshRenderer a = NewThing("a", new(0, 0, 20), m), behind = NewThing("behind", new(0, 0, -20), m);
        Assert.Equal(["a"], Drawn(a, behind));

        a.Object.Layer = 3;
        var distances = camera.LayerCullDistances;
        // The thing is 30 units from the camera, beyond the 25 now allowed for its layer. A
        // distance of 0 sets no limit of its own, and it is drawn again.
        distances[3] = 25;
        camera.LayerCullDistances = distances;
        Assert.Empty(Drawn(a, behind));

        distances[3] = 0;
        camera.LayerCullDistances = distances;
        Assert.Equal(["a"], Drawn(a, behind));
        // Takes the bit of layer 3 out of the mask, so the distance no longer matters.
        camera.CullingMask &= ~(1 << 3);
        Assert.Empty(Drawn(a, behind));
    }

    /// <summary>
    /// Throws on each attempt to collect it, to show that one faulty component does not spoil the
    /// frame.
    /// </summary>
    sealed class Broken : Component, IDrawn
    {
        public void Collect(Camera camera, DrawList list) => throw new System.InvalidOperationException("torn");
        public void Draw(Painter painter, int part, Material? material, ShaderPass? pass) { }
    }

    [Fact]
    public void What_throws_is_logged_once_with_its_path_and_the_rest_is_drawn()
    {
        NewCamera(new(0, 0, -10));
        var a = NewThing("a", default, new(Shader.Find("Unlit")!));
        // Written out in full because the method Drawn of this class hides the type of that name.
        global::Platform.Graphics.Drawn.Add(new SceneObject("Torn").Add<Broken>());
        using Logged log = new();
        Assert.Equal(["a"], Drawn(a));
        // The second frame throws again but must not add a second line to the log.
        Assert.Equal(["a"], Drawn(a));
        Assert.StartsWith("Torn: Broken", Assert.Single(log.Lines));
    }

    [Fact]
    public void Own_materials_leave_the_shared_one_alone_and_end_with_the_renderer()
    {
        Material shared = new(Shader.Find("Unlit")!) { Color = Color.Red };
        var a = NewThing("a", default, shared);
        var own = a.Material!;
        own.Color = Color.Blue;
        Assert.Equal(Color.Red, shared.Color);
        Objects.DestroyNow(a.Object);
        // The variable still holds its reference; the comparison with null is true because the
        // material was destroyed with its renderer. The shared one lives on.
        Assert.True(own == null);
        Assert.True(shared != null);
    }

    [Fact]
    public void A_frame_without_changes_allocates_nothing()
    {
        NewCamera(new(0, 0, -10));
        Material m = new(Shader.Find("Lit")!);
        for (var i = 0; i < 50; i++) NewThing("thing", new(i * .1f, 0, i), m);
        // Keeping the calls would itself take memory. The three frames before the measurement let
        // buffers grow to their size.
        device.Keep = false;
        for (var i = 0; i < 3; i++) FrameLoop.Step(0.02f);
        Assert.Equal(0, Garbage.Of(() => FrameLoop.Step(0.02f)));
    }
}
