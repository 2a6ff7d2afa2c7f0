/*
 * Feeds quads to a batch and looks at the calls that reach a recording device. One test checks how
 * neighbours merge, the other that a repeated frame allocates nothing.
 */
namespace Platform.Tests.Graphics;

using System.Linq;
using System.Numerics;
using Platform.Graphics;

public class QuadBatchTests
{
    readonly NullGraphics device = new() { Keep = true };

    public QuadBatchTests() => Gpu.Device = device;

    static QuadVertex[] Quad(float x) =>
        [new(new(x, 0, 0), default, Color32.White), new(new(x, 1, 0), default, Color32.White), new(new(x + 1, 1, 0), default, Color32.White), new(new(x + 1, 0, 0), default, Color32.White)];

    [Fact]
    public void Neighbours_of_one_style_share_a_call_and_the_order_is_kept()
    {
        using var batch = new QuadBatch();
        QuadStyle a = new(Texture.White), clipped = a with { Clip = new PixelRect(1, 2, 3, 4) };
        batch.Begin(Matrix4x4.Identity);
        batch.AddQuads(Quad(0), a);
        // Three indices instead of a full quad's six, so the first call holds 6 + 3 = 9.
        batch.Add(Quad(1), [0, 1, 2], a);
        batch.AddQuads(Quad(2), clipped);
        // The style equals the first one, but joining that call would draw this quad before the
        // clipped one.
        batch.AddQuads(Quad(3), a);
        batch.End();

        Assert.Equal([9, 6, 6], device.Calls.Select(c => c.Count));
        Assert.Equal([null, new PixelRect(1, 2, 3, 4), null], device.Calls.Select(c => c.Clip));
    }

    [Fact]
    public void A_frame_like_the_last_one_allocates_nothing()
    {
        using var batch = new QuadBatch();
        QuadVertex[] quad = Quad(0);
        device.Keep = false;
        void Frame()
        {
            Gpu.Painter.SetView(Matrix4x4.Identity, default);
            batch.Begin(Matrix4x4.Identity);
            for (int i = 0; i < 500; i++) batch.AddQuads(quad, new(i % 2 == 0 ? Texture.White : null));
            batch.End();
        }
        // The first frame lets the buffers grow; what Garbage.Of measures afterwards is the steady
        // state.
        Frame();
        Assert.Equal(0, Garbage.Of(Frame));
    }
}
