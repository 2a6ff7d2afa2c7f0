using System;
using System.IO;
using SkiaSharp;

namespace Platform.Graphics;

/// <summary>A picture from the player's own folders: upright, opaque and no larger than asked for.</summary>
/// <remarks>What else the file tells, such as the place, is gone. Any thread may use it.</remarks>
public sealed class Photo
{
    const long MostPixels = 100_000_000;
    const int Quality = 90;

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly byte[] pixels;

    Photo(int width, int height) => (Width, Height, pixels) = (width, height, new byte[width * height * 4]);

    public int Width { get; }
    public int Height { get; }

    /// <param name="longest">Pixels of its longest side.</param>
    /// <returns>None for what is no picture, has vanished or is too large to unpack.</returns>
    public static Photo? Read(string file, int longest)
    {
        try
        {
            using var stream = File.OpenRead(file);
            using var codec = SKCodec.Create(stream);
            if (codec is null || (long)codec.Info.Width * codec.Info.Height > MostPixels) return null;
            var scale = Math.Min(1, longest / (float)Math.Max(codec.Info.Width, codec.Info.Height));
            // The codec of large photos leaves out most of the work.
            var size = codec.GetScaledDimensions(scale);
            using SKBitmap raw = new(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
            if (codec.GetPixels(raw.Info, raw.GetPixels()) is not (SKCodecResult.Success or SKCodecResult.IncompleteInput)) return null;
            using var image = SKImage.FromBitmap(raw);
            scale = Math.Min(1, longest / (float)Math.Max(size.Width, size.Height));
            return Upright(image, codec.EncodedOrigin, scale);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException) { return null; }
    }

    /// <summary>On the game's own thread.</summary>
    public Texture ToTexture(string name) => new(name, Width, Height, pixels);

    /// <summary>A part of it, counted from the upper left.</summary>
    /// <param name="longest">Pixels of the longest side; a small part isn't enlarged.</param>
    public unsafe byte[] ToJpeg(int x, int y, int width, int height, int longest)
    {
        var part = SKRectI.Create(x, y, width, height);
        var scale = Math.Min(1, longest / (float)Math.Max(part.Width, part.Height));
        SKImageInfo info = new(Math.Max(1, (int)MathF.Round(part.Width * scale)), Math.Max(1, (int)MathF.Round(part.Height * scale)), SKColorType.Rgba8888, SKAlphaType.Opaque);
        using var surface = SKSurface.Create(info);
        fixed (byte* p = pixels)
        {
            using var image = SKImage.FromPixels(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)p);
            surface.Canvas.DrawImage(image, part, info.Rect, smooth);
            surface.Canvas.Flush();
        }
        using var cut = surface.Snapshot();
        using var data = cut.Encode(SKEncodedImageFormat.Jpeg, Quality);
        return data.ToArray();
    }

    static unsafe Photo Upright(SKImage image, SKEncodedOrigin origin, float scale)
    {
        float w = image.Width, h = image.Height;
        // Rows of: x from x, x from y, x from nothing, then the same for y.
        float[] turn = origin switch
        {
            SKEncodedOrigin.TopRight => [-1, 0, w, 0, 1, 0],
            SKEncodedOrigin.BottomRight => [-1, 0, w, 0, -1, h],
            SKEncodedOrigin.BottomLeft => [1, 0, 0, 0, -1, h],
            SKEncodedOrigin.LeftTop => [0, 1, 0, 1, 0, 0],
            SKEncodedOrigin.RightTop => [0, -1, h, 1, 0, 0],
            SKEncodedOrigin.RightBottom => [0, -1, h, -1, 0, w],
            SKEncodedOrigin.LeftBottom => [0, 1, 0, -1, 0, w],
            _ => [1, 0, 0, 0, 1, 0],
        };
        if (turn[0] == 0) (w, h) = (h, w);
        Photo photo = new(Math.Max(1, (int)MathF.Round(w * scale)), Math.Max(1, (int)MathF.Round(h * scale)));
        fixed (byte* p = photo.pixels)
        {
            using var surface = SKSurface.Create(new SKImageInfo(photo.Width, photo.Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)p);
            surface.Canvas.Clear(SKColors.White);
            surface.Canvas.Scale(photo.Width / w, photo.Height / h);
            surface.Canvas.Concat(new SKMatrix(turn[0], turn[1], turn[2], turn[3], turn[4], turn[5], 0, 0, 1));
            surface.Canvas.DrawImage(image, 0, 0, smooth);
            surface.Canvas.Flush();
        }
        return photo;
    }
}
