/*
 * Checks the pool of render textures by counting what is alive on the device. One test takes and
 * gives back many sizes, the other lets two cameras render and then asks the pool for the size
 * they used.
 */
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;

namespace Platform.Tests.Graphics;

public sealed class RenderTextureTests
{
    readonly NullGraphics device = new();

    public RenderTextureTests()
    {
        FrameLoop.Reset();
        Gpu.Device = device;
        Screen.Window = new NullWindow();
    }

    [Fact]
    public void A_window_that_is_pulled_leaves_a_few_sizes_behind()
    {
        var before = device.Alive;
        // Each of the 400 widths goes back before the next is taken, so the pool may reuse or drop
        // it.
        for (var width = 400; width < 800; width++) RenderTextures.Give(RenderTextures.Take(width, 300));
        var kept = device.Alive - before;
        Assert.InRange(kept, 2, 20);

        // Sizes that take turns are made once.
        for (var turn = 0; turn < 10; turn++) RenderTextures.Give(RenderTextures.Take(799 - turn % 2, 300));
        Assert.Equal(kept, device.Alive - before);
    }

    [Fact]
    public void A_picture_has_several_samples_only_where_all_its_cameras_allow_them()
    {
        // The setting is static and outlives the test, hence the finally below.
        var samples = App.QualitySamples;
        App.QualitySamples = 4;
        try
        {
            var first = new SceneObject("first").Add<Camera>();
            var second = new SceneObject("second").Add<Camera>();
            (second.Depth, second.Clear, first.PictureScale, first.AllowMultisampling) = (1, ClearMode.Depth, 2, false);
            FrameLoop.Step(0.02f);
            var made = device.Alive;
            Assert.Equal(1, RenderTextures.Take(Screen.Width * 2, Screen.Height * 2).Samples);
            // An unchanged count shows that Take handed out the texture the cameras had used, and
            // so its sample count is theirs.
            Assert.Equal(made, device.Alive);
        }
        finally
        {
            App.QualitySamples = samples;
            FrameLoop.Reset();
        }
    }
}
