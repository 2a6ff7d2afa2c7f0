/*
 * Draws two signs in white on a clear ground and writes them as a PNG, taking the font from the
 * same content folder it writes into. The target folder must exist, since WriteAllBytes does not
 * create it.
 */
using System.IO;
using SkiaSharp;

namespace Places.Paint;

/// <summary>What is written on the stone at the ferry, one sign below the other. Only how much ink lies there counts.</summary>
static class StoneName
{
    const int Width = 256, Height = 512, Size = 224;

    public static void Save(string content)
    {
        using var letters = SKTypeface.FromFile(Path.Combine(content, "Fonts", "Kai.ttf"));
        using SKFont font = new(letters, Size);
        using SKPaint paint = new() { IsAntialias = true, Color = SKColors.White };
        using SKBitmap picture = new(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (SKCanvas canvas = new(picture))
        {
            canvas.Clear(SKColors.Transparent);
            // The y given is the baseline, not the top: 224 here and 470.4 for the second sign,
            // both within the height of 512.
            canvas.DrawText("忘", Width / 2, Size, SKTextAlign.Center, font, paint);
            canvas.DrawText("渡", Width / 2, Size * 2.1f, SKTextAlign.Center, font, paint);
        }
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        var path = Path.Combine(content, "Scene", "Field", "Name.png");
        File.WriteAllBytes(path, data.ToArray());
        Console.WriteLine($"{path}: {data.Size / 1024} kB");
    }
}
