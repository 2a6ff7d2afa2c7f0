/*
 * Gathers shrunken copies of pictures and draws them into one PNG, in a grid filled row by row.
 * Add reads a finished picture file and keeps only its small copy, in the order of the calls;
 * Write lays them all out at the size of the first.
 */
using System;
using System.Collections.Generic;
using System.IO;
using SkiaSharp;

/// <summary>All pictures of a film, small on one sheet, each with its caption.</summary>
sealed class FilmSheet
{
    const int Widest = 3840, WidestPicture = 640;

    readonly List<(SKBitmap Picture, string Caption)> pictures = [];

    public int Count => pictures.Count;

    public void Add(string file, string caption)
    {
        using var full = SKBitmap.Decode(file);
        var width = Math.Min(WidestPicture, full.Width);
        // Keeps the proportions: 1920 x 1080 becomes 640 x 360. Narrower pictures keep their size.
        pictures.Add((full.Resize(new SKImageInfo(width, full.Height * width / full.Width), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)), caption));
    }

    public void Write(string file)
    {
        // Without pictures no file is made.
        if (pictures.Count == 0) return;
        // As near to a square as it goes: 10 pictures give 4 columns and 3 rows.
        var columns = (int)MathF.Ceiling(MathF.Sqrt(pictures.Count));
        var first = pictures[0].Picture;
        // Up to 6 columns leave room for 640 each; 7 columns shrink them to 548, so the sheet
        // stays within its widest. Pictures of other proportions than the first are stretched to
        // its cell.
        var width = Math.Min(first.Width, Widest / columns);
        var height = first.Height * width / first.Width;
        using SKBitmap sheet = new(columns * width, (pictures.Count + columns - 1) / columns * height);
        using SKCanvas canvas = new(sheet);
        using SKFont font = new(SKTypeface.Default, height / 14f);
        using SKPaint ink = new() { Color = SKColors.Red, IsAntialias = true };
        for (var i = 0; i < pictures.Count; i++)
        {
            var (left, top) = (i % columns * width, i / columns * height);
            using var image = SKImage.FromBitmap(pictures[i].Picture);
            canvas.DrawImage(image, new SKRect(left, top, left + width, top + height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.DrawText(pictures[i].Caption, left + 4, top + height - 4, font, ink);
        }
        using var stream = File.Create(file);
        sheet.Encode(stream, SKEncodedImageFormat.Png, 0);
    }
}
