/*
 * Loads shader texts and checks what comes of them: passes and their states, the queue, the
 * uniforms, and the report for a faulty text. The last test draws through Gpu.Painter and reads
 * the uniform back from the recording device, to show which source of a value wins. The
 * constructor installs that device before a test loads anything.
 */
using System.Numerics;
using Platform.Graphics;

namespace Platform.Tests.Graphics;

public class ShaderTests
{
    readonly NullGraphics device = new() { Keep = true };

    public ShaderTests() => Gpu.Device = device;

    const string Ink = """
        @shader Ink
        @queue 2100
        @property _Width 2.5
        @common
        uniform float _Width; uniform vec4 _Tint, _Rim;
        @pass Main
        @pass Outline cull=front blend=premultiplied depth=test channels=rgb
        @fragment
        void main() { result = _Tint; }
        """;

    [Fact]
    public void Text_gives_passes_with_their_states()
    {
        var s = Shader.Load(Ink, "ink.shader");
        Assert.Same(s, Shader.Find("Ink"));
        Assert.Equal(2100, new Material(s).Queue);
        Assert.Equal(RenderState.Solid, s.Pass("Main")!.State);
        Assert.Equal(new RenderState { Cull = Cull.Front, Blend = Blend.Premultiplied, DepthTest = true, Channels = Channels.Rgb }, s.Pass("Outline")!.State);
        // _Rim is second in a shared declaration, so the whole list after the type has to be read.
        Assert.True(s.Reads("_Rim"));
        Assert.False(s.Reads("_Nothing"));
    }

    [Theory]
    [InlineData("@pass Main cull=sideways", "line 1")]
    [InlineData("@shader X\n@pass Main\n@colour", "line 3")]
    [InlineData("@property", "line 1")]
    [InlineData("@common\nuniform int _Count;", "a uniform cannot be of type int")]
    public void A_faulty_text_names_file_and_line_and_draws_as_the_placeholder(string text, string fault)
    {
        using Logged log = new();
        Assert.Equal("Placeholder", Shader.Load(text, "bad.shader").Name);
        Assert.StartsWith($"bad.shader: {fault}", Assert.Single(log.Lines));
    }

    [Fact]
    public void A_value_comes_from_the_renderer_then_the_material_then_the_shader()
    {
        var s = Shader.Load(Ink, "ink.shader");
        var material = new Material(s);
        var block = new PropertyBlock();
        var mesh = new Mesh("m");
        mesh.SetPositions([Vector3.Zero, Vector3.UnitX, Vector3.UnitY]);
        float Drawn()
        {
            Gpu.Painter.Draw(mesh, s.Pass("Main")!, material, block, Matrix4x4.Identity);
            // Reads from the program of the latest call, since Calls grows with each draw.
            return device.Uniform(device.Calls[^1].Program, "_Width")[0];
        }

        Assert.Equal(2.5f, Drawn());
        material.Set("_Width", 3);
        Assert.Equal(3, Drawn());
        block.Set("_Width", 4);
        Assert.Equal(4, Drawn());
        // An emptied block no longer covers the material, whose 3 shows again.
        block.Clear();
        Assert.Equal(3, Drawn());
    }
}
