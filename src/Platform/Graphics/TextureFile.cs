using System;
using Platform.Devices;
using Platform.Files;
using SkiaSharp;

namespace Platform.Graphics;

/// <summary>Pictures in the usual formats: PNG, JPEG, WebP.</summary>
public static class TextureFile
{
    internal static Texture Read(AssetFile file) => Read(file.Bytes, file.Name, premultiply: true, mipmaps: false);

    /// <summary>A small chequered picture that stands for a broken one.</summary>
    internal static Texture Placeholder(string name) =>
        new(name, 2, 2, [255, 0, 255, 255, 0, 0, 0, 255, 0, 0, 0, 255, 255, 0, 255, 255]) { Filter = TextureFilter.Point, Wrap = TextureWrap.Repeat };

    /// <summary>From anywhere, such as a download; none, after one line in the log, when the bytes are no picture.</summary>
    public static Texture? Decode(byte[] bytes, string name)
    {
        try { return Read(bytes, name, premultiply: true, mipmaps: false); }
        catch (FormatException e)
        {
            EngineLog.Error($"{name}: {e.Message}");
            return null;
        }
    }

    /// <param name="pixels">Top row first.</param>
    public static byte[] ToPng(byte[] pixels, int width, int height, bool premultiplied)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, premultiplied ? SKAlphaType.Premul : SKAlphaType.Unpremul));
        pixels.CopyTo(bitmap.GetPixelSpan());
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    internal static Texture Read(byte[] bytes, string name, bool premultiply, bool mipmaps)
    {
        using var codec = SKCodec.Create(new SKMemoryStream(bytes)) ?? throw new FormatException("is no picture");
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, premultiply ? SKAlphaType.Premul : SKAlphaType.Unpremul);
        var pixels = new byte[info.BytesSize];
        unsafe
        {
            fixed (byte* p = pixels)
            {
                if (codec.GetPixels(info, (nint)p) is var result and not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
                    throw new FormatException($"the picture cannot be read ({result})");
            }
        }
        return new Texture(name, info.Width, info.Height, pixels, mipmaps: mipmaps) { IsPremultiplied = premultiply };
    }
}
