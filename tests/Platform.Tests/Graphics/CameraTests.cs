/*
 * Renders one frame with a single camera and compares the states of the recorded draw calls with
 * those of the passes they must come from. Solid things are due first, then the sky, then blended
 * ones.
 */
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.World;

namespace Platform.Tests.Graphics;

public class CameraTests
{
    [Fact]
    public void The_sky_comes_behind_what_is_solid_and_before_what_is_clear()
    {
        NullGraphics device = new() { Keep = true };
        Gpu.Device = device;
        FrameLoop.Reset();
        Mesh mesh = new("m");
        mesh.SetPositions([Vector3.Zero, Vector3.UnitX, Vector3.UnitY]);
        mesh.SetTriangles([0, 1, 2]);
        // Made before the solid thing, so order of creation would give the wrong result; queue
        // 3000 has to move it to the end.
        var clear = Thing("@queue 3000\n@pass Main blend=premultiplied");
        var solid = Thing("@pass Main");
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new(0, 0, -5);
        (camera.Clear, camera.Sky) = (ClearMode.Sky, new(Shader.Find("Picture/Behind")!));

        FrameLoop.Step(.1f);

        Assert.Equal([solid, camera.Sky.Shader.Passes[0].State, clear], device.Calls.Select(call => call.State));

        RenderState Thing(string shader)
        {
            var renderer = new SceneObject("Thing").Add<MeshRenderer>();
            (renderer.Mesh, renderer.SharedMaterial) = (mesh, new(Shader.Load($"@shader Thing\n{shader}", "thing")));
            return renderer.SharedMaterial.Shader.Passes[0].State;
        }
    }
}
