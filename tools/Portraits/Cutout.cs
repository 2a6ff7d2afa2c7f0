using System;
using SkiaSharp;

namespace Portraits;

/// <summary>Takes a figure out of two pictures, before a white and before a black background.</summary>
/// <param name="white">The background without the figure.</param>
sealed class Cutout(SKBitmap white, SKBitmap black)
{
    public SKBitmap Take(SKBitmap onWhite, SKBitmap onBlack)
    {
        SKBitmap figure = new(new SKImageInfo(onWhite.Width, onWhite.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (var y = 0; y < figure.Height; y++)
            for (var x = 0; x < figure.Width; x++)
            {
                SKColor w = onWhite.GetPixel(x, y), b = onBlack.GetPixel(x, y), w0 = white.GetPixel(x, y), b0 = black.GetPixel(x, y);
                // What shines through has all of the distance between the two backgrounds.
                var through = Math.Clamp((float)(w.Red + w.Green + w.Blue - b.Red - b.Green - b.Blue) / (w0.Red + w0.Green + w0.Blue - b0.Red - b0.Green - b0.Blue), 0, 1);
                var alpha = 1 - through;
                if (alpha < 0.03f) continue;
                byte Own(byte seen, byte behind) => (byte)Math.Clamp((seen - behind * through) / alpha, 0, 255);
                figure.SetPixel(x, y, new(Own(b.Red, b0.Red), Own(b.Green, b0.Green), Own(b.Blue, b0.Blue), (byte)(alpha * 255)));
            }
        return figure;
    }
}
