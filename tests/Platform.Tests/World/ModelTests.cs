/*
 * Writes content files into a temporary folder, loads them by name through Resources, and checks
 * the scene objects, materials, clips and device calls that come of it. xUnit makes a new instance
 * for every test, so the constructor points the static Gpu.Device and App.ContentFolder at this
 * instance's device and folder, and Dispose puts the content folder back. Arm builds a small
 * binary glTF model for the tests that need a skin and a clip.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using System.Text;
using Platform.Animation;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;
using Platform.Maths;
using Platform.World;

namespace Platform.Tests.World;

public sealed class ModelTests : IDisposable
{
    readonly TempFolder folder = new();
    /// <summary>
    /// Field initialisers run before the constructor body, so this holds the folder from before the
    /// test changed it.
    /// </summary>
    readonly string contentBefore = App.ContentFolder;
    readonly NullGraphics device = new() { Keep = true };

    public ModelTests()
    {
        Gpu.Device = device;
        FrameLoop.Reset();
        App.ContentFolder = folder.Path;
    }

    public void Dispose()
    {
        App.ContentFolder = contentBefore;
        folder.Dispose();
    }

    // One triangle on two bones; the clip moves the upper bone 2 to the file's right and half a turn about y.
    static byte[] Arm()
    {
        var buffer = new List<byte>();
        var views = new StringBuilder();
        var accessors = new StringBuilder();
        void Add(string type, int component, byte[] bytes, int count)
        {
            if (views.Length > 0) (views, accessors) = (views.Append(','), accessors.Append(','));
            views.Append($$$"""{"buffer":0,"byteOffset":{{{buffer.Count}}},"byteLength":{{{bytes.Length}}}}""");
            // The index of the view just added: n views split the text into n + 1 pieces, so the
            // first call gives 2 - 2 = 0.
            accessors.Append($$$"""{"bufferView":{{{views.ToString().Split("buffer\"").Length - 2}}},"componentType":{{{component}}},"count":{{{count}}},"type":"{{{type}}}"}""");
            buffer.AddRange(bytes);
            while (buffer.Count % 4 != 0) buffer.Add(0);
        }
        void Floats(string type, int count, params float[] v)
        {
            var bytes = new byte[v.Length * 4];
            Buffer.BlockCopy(v, 0, bytes, 0, bytes.Length);
            Add(type, 5126, bytes, count);
        }
        Floats("VEC3", 3, 1, 0, 0, 0, 1, 0, 0, 0, 0);
        // Corners 0 and 2 hang on joint 0, and corner 1, at (0, 1, 0), on joint 1; the weights
        // below give that first joint the whole pull.
        Add("VEC4", 5121, [0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0], 3);
        Floats("VEC4", 3, 1, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0);
        // Column by column, the first matrix is the identity and the second moves by (0, -1, 0),
        // which undoes the rest position of Upper.
        Floats("MAT4", 2, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, -1, 0, 1);
        Floats("SCALAR", 2, 0, 1);
        Floats("VEC3", 2, 0, 1, 0, 2, 1, 0);
        Floats("VEC4", 2, 0, 0, 0, 1, 0, 1, 0, 0);
        // The accessor numbers in this text follow the order of the calls above, from 0 for
        // positions to 6 for rotations.
        var json = $$$"""
            {"asset":{"version":"2.0"},"buffers":[{"byteLength":{{{buffer.Count}}}}],"bufferViews":[{{{views}}}],"accessors":[{{{accessors}}}],
            "nodes":[{"name":"Lower","children":[1]},{"name":"Upper","translation":[0,1,0]},{"name":"Skin","mesh":0,"skin":0}],
            "meshes":[{"primitives":[{"attributes":{"POSITION":0,"JOINTS_0":1,"WEIGHTS_0":2}}]}],
            "skins":[{"joints":[0,1],"inverseBindMatrices":3}],
            "animations":[{"name":"wave","extras":{"loop":true},"samplers":[{"input":4,"output":5},{"input":4,"output":6}],
            "channels":[{"sampler":0,"target":{"node":1,"path":"translation"}},{"sampler":1,"target":{"node":1,"path":"rotation"}}]}]}
            """;
        // GLB chunks are multiples of four bytes long, so spaces fill the text up: 701 characters
        // become 704.
        var text = Encoding.UTF8.GetBytes(json.PadRight((json.Length + 3) / 4 * 4));
        using var file = new MemoryStream();
        using var w = new BinaryWriter(file);
        w.Write(0x46546C67);
        w.Write(2);
        // The 28 is twelve bytes of file header and two chunk headers of eight.
        w.Write(28 + text.Length + buffer.Count);
        w.Write(text.Length);
        w.Write(0x4E4F534A);
        w.Write(text);
        w.Write(buffer.Count);
        w.Write(0x004E4942);
        w.Write(buffer.ToArray());
        return file.ToArray();
    }

    [Fact]
    public void A_skinned_model_is_copied_with_its_own_bones_and_moves_with_its_clip()
    {
        File.WriteAllBytes(Path.Combine(folder.Path, "arm.glb"), Arm());
        var template = Resources.Load<SceneObject>("arm")!;
        var arm = Objects.Copy(template);
        var skin = arm.Transform.Find("Skin")!.Object.Get<SkinnedRenderer>()!;
        var upper = arm.Transform.Find("Lower/Upper")!;
        // The copy must point at its own transforms; with the template's bones, its skin would not
        // follow its own clip.
        Assert.Same(upper, skin.Bones[1]);
        Assert.True(arm.Get<AnimController>()!.Current!.Clip!.Loop);

        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new(0, 0, -10);
        // Six steps leave the clip at 0.5, as the values below show, so one of them does not
        // advance it.
        for (var i = 0; i < 6; i++) FrameLoop.Step(0.1f);

        // Half-way: one step to the file's right, which is our left.
        Assert.Equal(new Vector3(-1, 1, 0), upper.Position);
        // Half of the half turn is 90 degrees, and mirroring x reverses it: 360 - 90 = 270.
        Assert.Equal(270, upper.EulerAngles.Y, 2);
        Assert.Equal(default, template.Transform.Find("Lower/Upper")!.LocalPosition - Vector3.UnitY);
        // The second bone's rows; it turns the point (0, 1, 0) about itself.
        var bones = device.Uniform(device.Calls[^1].Program, "_Bones");
        // Two bones of three rows with four numbers each, so the second bone has its x row at 12
        // and its y row at 16. For the point (0, 1, 0) a row yields its second plus its fourth
        // number.
        Assert.Equal(24, bones.Length);
        Assert.Equal(-1, bones[12 + 1] + bones[12 + 3], 4);
        Assert.Equal(1, bones[16 + 1] + bones[16 + 3], 4);
    }

    /// <summary>
    /// The first file is no glTF at all; the second parses, but wants 9 corners of 12 bytes, 108 in
    /// all, from a view of 12.
    /// </summary>
    [Theory]
    [InlineData("broken.glb", "not a model")]
    [InlineData("cut.gltf", """{"nodes":[{"mesh":0}],"meshes":[{"primitives":[{"attributes":{"POSITION":0}}]}],"accessors":[{"componentType":5126,"count":9,"type":"VEC3","bufferView":0}],"bufferViews":[{"buffer":0,"byteLength":12}],"buffers":[{"uri":"data:,AAAA"}]}""")]
    public void A_broken_model_names_itself_once_and_shows_a_box(string file, string content)
    {
        folder.Write(file, content);
        using Logged log = new();
        Assert.NotNull(Resources.Load<SceneObject>(Path.GetFileNameWithoutExtension(file))!.Get<MeshRenderer>());
        Assert.StartsWith(file, Assert.Single(log.Lines));
    }

    [Fact]
    public void A_broken_picture_names_itself_once_and_shows_a_chequered_one()
    {
        folder.Write("torn.png", "no picture");
        using Logged log = new();
        Assert.Equal(2, Resources.Load<Texture>("torn")!.Width);
        Assert.StartsWith("torn.png", Assert.Single(log.Lines));
    }

    [Fact]
    public void What_nobody_holds_any_more_leaves_the_device()
    {
        FrameLoop.Step(0.1f);
        var before = device.Alive;
        // Without inlining, the mesh and the texture stay out of the test's own stack frame, where
        // a leftover reference could keep them alive.
        [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
        static void Make() => _ = (new Mesh("lost"), new Texture("lost", 1, 1, []));
        Make();
        Assert.Equal(before + 2, device.Alive);
        // The order matters: the collection finds the two unreachable, the wait lets their
        // finalizers finish, and the frame step comes before the count is read again.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        FrameLoop.Step(0.1f);
        Assert.Equal(before, device.Alive);
    }

    [Fact]
    public void Materials_and_clips_can_be_written_as_text()
    {
        folder.Write("ink.material", "shader: Lit\nqueue: 2100\n_Color: #FF0000\n_OutLineWidth: 2.5\n");
        var m = Resources.Load<Material>("ink")!;
        Assert.Equal((2100, Color.Red, 2.5f), (m.Queue, m.Color, m.GetFloat("_OutLineWidth")));

        folder.Write("pop.clip", "length: 2\nloop: true\nevent: 0.5 OnRunAnimStart now then\nA/B:\n  Transform.LocalScale.X: 0 0; 1 2\n");
        // States keep the order of their lines: idle names no clip and gets an empty one, open
        // gets the clip from pop.
        folder.Write("ui.controller", "idle:\nopen: pop\ndefault: open\n");
        var c = Resources.Load<ControllerAsset>("ui")!;
        Assert.Equal("open", c.DefaultState);
        Assert.True(c.Clips[0].Empty);
        Assert.Equal((2, true, new ClipEvent(0.5f, "OnRunAnimStart", "now then")), (c.Clips[1].Length, c.Clips[1].Loop, c.Clips[1].Events[0]));

        File.WriteAllBytes(Path.Combine(folder.Path, "arm.glb"), Arm());
        // The part after # picks a clip by its name inside the model file.
        folder.Write("arms.controller", "greet: arm#wave\n");
        Assert.Equal("wave", Assert.Single(Resources.Load<ControllerAsset>("arms")!.Clips).Name);
    }
}
