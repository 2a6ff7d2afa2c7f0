/*
 * Checks rays against boxes and meshes, the reading of a collision mesh from a model file, and the
 * messages of 2D triggers. The ray tests need no frame: they place colliders and ask at once. The
 * trigger tests move or change colliders and then run frames, since a touch is reported to Item,
 * which counts it, while the loop runs. Each test starts from a loop that the constructor has
 * reset.
 */
using System;
using System.Linq;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform.Collisions;
using Platform.Core;
using Platform.Devices;
using Platform.Files;

namespace Platform.Tests.Collisions;

public sealed class PhysicsTests
{
    public PhysicsTests() => FrameLoop.Reset();

    static BoxCollider Box(string name, float z, int layer = 0)
    {
        SceneObject o = new(name) { Layer = layer };
        o.Transform.Position = new(0, 0, z);
        return o.Add<BoxCollider>();
    }

    [Fact]
    public void A_ray_finds_running_colliders_of_its_layers_nearest_first()
    {
        // Four times the size puts the front face at 10 - 2 = 8, which is the distance expected
        // below.
        Box("far", 10).Object.Transform.LocalScale = new(4);
        var plate = Box("near", 5);
        plate.Size = new(2, 2, 0.05f);
        plate.Transform.EulerAngles = new(0, 45, 0);
        Box("other layer", 3, 4);
        Box("off", 2).Enabled = false;
        Box("behind", -5);
        // The direction has length 2, yet distances come out in world units, so it must be
        // normalised. The last argument is a mask of layers: 1 is the bit of layer 0 and leaves
        // out layer 4.
        var hits = Physics.RayAll(Vector3.Zero, new(0, 0, 2), 60, 1);
        Assert.Equal(["near", "far"], hits.Select(h => h.Transform.Name));
        Assert.Equal(8, hits[1].Distance, 1e-4f);
        // Turned by 45 degrees, the plate is met half its thickness divided by cos 45° before its
        // centre. A box around the plate would be met much earlier.
        Assert.Equal(5 - 0.025f * float.Sqrt(2), hits[0].Point.Z, 1e-4f);
        Assert.Single(Physics.RayAll(Vector3.Zero, Vector3.UnitZ, 7.9f, 1));
        Assert.Equal(3, Physics.RayAll(Vector3.Zero, Vector3.UnitZ, 60).Count);
    }

    [Fact]
    public void A_ray_down_finds_the_ground_of_a_large_mesh()
    {
        const int side = 60;
        Vector3[] points = [.. Enumerable.Range(0, side * side).Select(i => new Vector3(i % side, i % side * 0.5f, i / side))];
        // Two triangles for each cell of the grid; the filter drops the last column, whose points
        // have no neighbour to the right.
        int[] triangles = [.. Enumerable.Range(0, (side - 1) * side - 1).Where(i => i % side < side - 1)
            .SelectMany(i => new[] { i, i + side, i + 1, i + 1, i + side, i + side + 1 })];
        SceneObject ground = new("ground");
        ground.Transform.Position = new(-10, 1, -10);
        var collider = ground.Add<MeshCollider>();
        collider.Mesh = new CollisionMesh(points, triangles);
        // The mesh covers x from -10 to 49 after the move, so each ray meets the slope, whose
        // height is half the local x plus the offset of 1.
        for (var x = -9.7f; x < 48; x += 3.1f)
        {
            Assert.True(collider.Raycast(new(new(x, 40, 7.3f), -Vector3.UnitY), 40, out var hit));
            Assert.Equal((x + 10) * 0.5f + 1, hit.Point.Y, 1e-3f);
        }
        Assert.False(collider.Raycast(new(new(-11, 40, 0), -Vector3.UnitY), 40, out _));
        Assert.Equal(new Vector3(-10, 1, -10), collider.Bounds.Min);
    }

    [Fact]
    public void A_model_gives_its_triangles_in_our_space()
    {
        using TempFolder folder = new();
        var before = App.ContentFolder;
        App.ContentFolder = folder.Path;
        // A right-handed triangle over x 0 to 4, z 0 to 4, moved by (1, 2, 0).
        var points = Convert.ToBase64String(MemoryMarshal.AsBytes<float>([0, 0, 0, 4, 0, 0, 0, 0, 4]));
        folder.Write("Ground.gltf", $$$"""
            {"buffers":[{"byteLength":36,"uri":"data:;base64,{{{points}}}"}],"bufferViews":[{"buffer":0,"byteLength":36}],
            "accessors":[{"bufferView":0,"componentType":5126,"count":3,"type":"VEC3"}],
            "meshes":[{"primitives":[{"attributes":{"POSITION":0}}]}],"nodes":[{"mesh":0,"translation":[1,2,0]}]}
            """);
        var mesh = Resources.Load<CollisionMesh>("Ground")!;
        // Set back before the asserts, so that a failing one does not leave later tests with a
        // deleted folder.
        App.ContentFolder = before;
        // The file's triangle covers x 1 to 5 at height 2, and loading mirrors x to -5 to -1. From
        // height 10 the ray at x = -2 travels 8, while the one at x = 2 misses.
        Assert.True(mesh.Meets(new(-2, 10, 1), -Vector3.UnitY, 40, out var distance));
        Assert.Equal(8, distance, 1e-4f);
        Assert.False(mesh.Meets(new(2, 10, 1), -Vector3.UnitY, 40, out _));
    }

    sealed class Item : Script, ITriggerListener
    {
        public int Touched;
        public void OnTriggerEnter(Collider2D other)
        {
            Touched++;
            // Switches off its own collider from within the message, so the physics step must bear
            // a change while it reports.
            if (other.Name == "last") Object.Get<Collider2D>()!.Enabled = false;
        }
    }

    [Fact]
    public void A_trigger_tells_once_when_something_comes_in()
    {
        SceneObject runner = new("runner"), item = new("item");
        runner.Add<BoxCollider2D>().Size = new(1.9f);
        // The different z must not matter, because 2D colliders ignore depth.
        item.Transform.Position = new(10, 0, 5);
        var area = item.Add<PolygonCollider2D>();
        (area.IsTrigger, area.Points) = (true, [new(-1, -1), new(0, 1), new(1, -1)]);
        var script = item.Add<Item>();
        for (var x = 0; x < 20; x++)
        {
            runner.Transform.Position = new(x, 0, 0);
            FrameLoop.Step(0.02f);
            // At x = 8 the runner ends at 8.95, just short of the slanted side; at 9 it overlaps.
            // Staying inside and leaving afterwards add nothing.
            Assert.Equal(x < 9 ? 0 : 1, script.Touched);
        }
        runner.Name = "last";
        runner.Transform.Position = new(10, 0, 0);
        Frames.Run(0.1f);
        Assert.Equal(2, script.Touched);
        Assert.False(area.Enabled);
    }

    [Fact]
    public void Two_triggers_leave_each_other_alone()
    {
        var items = new Item[2];
        for (var i = 0; i < 2; i++)
        {
            SceneObject o = new($"{i}");
            o.Add<BoxCollider2D>().IsTrigger = true;
            items[i] = o.Add<Item>();
        }
        Frames.Run(0.1f);
        Assert.Equal((0, 0), (items[0].Touched, items[1].Touched));
        items[1].Object.Get<Collider2D>()!.IsTrigger = false;
        Frames.Run(0.1f);
        // Once one of the two is solid, both objects are told, including the one whose own
        // collider is no trigger.
        Assert.Equal((1, 1), (items[0].Touched, items[1].Touched));
    }
}
