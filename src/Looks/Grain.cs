using System;
using System.Threading.Tasks;
using Platform.Core;
using Platform.Graphics;

namespace Looks;

/// <summary>The one picture of noise that all shaders of the painted world read: soft noise, paper fibres, streaks of bristles.</summary>
public static class Grain
{
    const int Size = 512;

    static readonly Lazy<byte[]> pixels = new(Paint);
    static IGraphicsDevice? device;
    static Texture? texture;

    static Texture Texture
    {
        get
        {
            if (texture.Exists() && ReferenceEquals(device, Gpu.Device)) return texture;
            device = Gpu.Device;
            return texture = new Texture("Grain", Size, Size, pixels.Value, mipmaps: true) { Wrap = TextureWrap.Repeat, Filter = TextureFilter.Trilinear };
        }
    }

    /// <summary>Paints it beside the game; there needn't be a window yet.</summary>
    public static void Prepare() => Task.Run(static () => pixels.Value);

    /// <summary>Gives it to all shaders.</summary>
    public static void Share() => Gpu.Painter.Globals.Set("_Grain", Texture);

    static byte[] Paint()
    {
        var to = new byte[Size * Size * 4];
        Parallel.For(0, Size, y =>
        {
            for (var x = 0; x < Size; x++)
            {
                float u = x / (float)Size, v = y / (float)Size;
                var i = (y * Size + x) * 4;
                to[i] = Spread(Noise.Layers(u * 8, v * 8, 5, 1, 8, 8), 1.7f);
                to[i + 1] = Spread((Threads(u, v, 5) + Threads(v, u, 9)) / 2, 1.8f);
                to[i + 2] = Spread(Noise.Layers(u * 4, v * 64, 3, 21, 4, 64) * .7f + Noise.Layers(u * 8, v * 128, 2, 33, 8, 128) * .3f, 2.1f);
                to[i + 3] = 255;
            }
        });
        return to;
    }

    static float Threads(float along, float across, int seed) => Noise.Layers(along * 32, across * 128, 3, seed, 32, 128);

    static byte Spread(float v, float by) => (byte)(Math.Clamp((v - .5f) * by + .5f, 0, 1) * 255);
}
