using System;
using System.Threading.Tasks;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using SkiaSharp;

namespace Platform.Graphics;

/// <summary>Pictures in the usual formats: PNG, JPEG, WebP.</summary>
public static class TextureFile
{
    internal static Picture Unpack(AssetFile file) => Unpack(file.Bytes, premultiply: true);
    internal static Texture Make(AssetFile file, Picture picture) => Make(picture, file.Name);

    /// <summary>A small chequered picture that stands for a broken one.</summary>
    internal static Texture Placeholder(string name) =>
        new(name, 2, 2, [255, 0, 255, 255, 0, 0, 0, 255, 0, 0, 0, 255, 255, 0, 255, 255]) { Filter = TextureFilter.Point, Wrap = TextureWrap.Repeat };

    /// <summary>From anywhere, such as a download; none, after one line in the log, when the bytes are no picture.</summary>
    /// <param name="maxSide">A picture that says it is wider or higher isn't unpacked.</param>
    public static Texture? Decode(byte[] bytes, string name, int maxSide = int.MaxValue)
    {
        try { return Make(Unpack(bytes, premultiply: true, maxSide), name); }
        catch (FormatException e)
        {
            EngineLog.Error($"{name}: {e.Message}");
            return null;
        }
    }

    /// <summary>The same, but unpacks beside the game and finishes in a later frame.</summary>
    public static AssetRequest<Texture> DecodeAsync(byte[] bytes, string name, int maxSide = int.MaxValue)
    {
        AssetRequest<Texture> request = new();
        var world = FrameLoop.World;
        Task.Run(() =>
        {
            Picture? picture = null;
            try { picture = Unpack(bytes, premultiply: true, maxSide); }
            catch (Exception e) { EngineLog.Error($"{name}: {e.Message}"); }
            FrameLoop.Post(() => request.Finish(picture is null ? null : Make(picture, name)), world);
        });
        return request;
    }

    /// <param name="pixels">Top row first.</param>
    public static byte[] ToPng(byte[] pixels, int width, int height, bool premultiplied)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, premultiplied ? SKAlphaType.Premul : SKAlphaType.Unpremul));
        pixels.CopyTo(bitmap.GetPixelSpan());
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    internal static Texture Make(Picture picture, string name, bool mipmaps = false) =>
        new(name, picture.Width, picture.Height, picture.Pixels, mipmaps: mipmaps) { IsPremultiplied = picture.IsPremultiplied };

    /// <summary>On any thread.</summary>
    internal static Picture Unpack(byte[] bytes, bool premultiply, int maxSide = int.MaxValue)
    {
        using var codec = SKCodec.Create(new SKMemoryStream(bytes)) ?? throw new FormatException("is no picture");
        if (Math.Max(codec.Info.Width, codec.Info.Height) > maxSide) throw new FormatException($"{codec.Info.Width} x {codec.Info.Height} is too large for a picture");
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, premultiply ? SKAlphaType.Premul : SKAlphaType.Unpremul);
        var pixels = new byte[info.BytesSize];
        unsafe
        {
            fixed (byte* p = pixels)
            {
                var result = codec.GetPixels(info, (nint)p);
                if (result is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
                    throw new FormatException($"the picture cannot be read ({result})");
            }
        }
        return new(info.Width, info.Height, pixels, premultiply);
    }
}
