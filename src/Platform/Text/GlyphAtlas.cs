using System;
using System.Collections.Generic;
using Platform.Core;
using Platform.Graphics;
using SkiaSharp;

namespace Platform.Text;

/// <summary>Every sign that was ever shown, drawn once for each size, on pages that are added as needed.</summary>
public static class GlyphAtlas
{
    public const int PageSize = 1024;
    /// <summary>Pixels. Two of them share a row.</summary>
    public const int LargestSign = PageSize / 2 - 32;
    // Sizes that are no longer in use (after a resize) leave with a full clearing; beyond this it is due.
    const int MostPages = 8;

    static readonly Dictionary<GlyphShape, AtlasGlyph> glyphs = [];
    static readonly List<GlyphPage> pages = [];

    static GlyphAtlas() => FrameLoop.Resetting += Clear;

    /// <summary>Changes when all places became invalid: whoever keeps coordinates must ask again.</summary>
    public static int Generation { get; private set; }
    public static int Count => glyphs.Count;

    public static Texture Page(int index) => pages[index].Texture;

    /// <param name="outline">Pixels.</param>
    public static AtlasGlyph Find(FontGlyph glyph, int pixels, float outline = 0)
    {
        GlyphShape shape = new(glyph.Face.Id, glyph.Id, (ushort)Math.Clamp(pixels, 1, LargestSign), (ushort)Math.Clamp(outline * 4 + 0.5f, 0, PageSize / 2));
        if (!glyphs.TryGetValue(shape, out var known)) glyphs[shape] = known = Draw(glyph.Face, shape);
        return known;
    }

    /// <summary>Between frames only: what was looked up in this frame must last until it is drawn.</summary>
    public static void ClearIfFull()
    {
        if (pages.Count > MostPages) Clear();
    }

    static void Clear()
    {
        foreach (var page in pages) Objects.DestroyNow(page.Texture);
        pages.Clear();
        glyphs.Clear();
        Generation++;
    }

    static AtlasGlyph Draw(FontFace face, GlyphShape shape)
    {
        using SKFont font = new(face.Typeface, shape.Pixels) { Hinting = SKFontHinting.None, Subpixel = true, Edging = SKFontEdging.Antialias };
        using var path = font.GetGlyphPath(shape.Id);
        var outline = shape.Outline / 4f;
        var colored = path is null || path.IsEmpty;
        SKRect bounds;
        if (colored)
        {
            font.GetGlyphWidths([shape.Id], out var all);
            bounds = all[0];
            if (bounds.IsEmpty || outline > 0) return default;
        }
        else
        {
            bounds = path!.TightBounds;
            bounds.Inflate(outline, outline);
        }

        // One clear pixel on each side, so that neighbours do not bleed in.
        int left = (int)MathF.Floor(bounds.Left) - 1, top = (int)MathF.Floor(bounds.Top) - 1;
        int width = Math.Min(PageSize, (int)MathF.Ceiling(bounds.Right) + 1 - left), height = Math.Min(PageSize, (int)MathF.Ceiling(bounds.Bottom) + 1 - top);
        using SKBitmap bitmap = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using SKCanvas canvas = new(bitmap);
        canvas.Clear();
        canvas.Translate(-left, -top);
        using SKPaint paint = new() { Color = SKColors.White, IsAntialias = true };
        if (outline > 0)
        {
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = outline * 2;
            paint.StrokeJoin = SKStrokeJoin.Round;
        }
        if (!colored) canvas.DrawPath(path, paint);
        else
        {
            using SKTextBlobBuilder text = new();
            text.AddRun([shape.Id], font, SKPoint.Empty);
            using var blob = text.Build();
            if (blob is not null) canvas.DrawText(blob, 0, 0, paint);
        }
        return Place(Straight(bitmap.GetPixelSpan(), colored), width, height, left, -top, colored);
    }

    static AtlasGlyph Place(ReadOnlySpan<byte> pixels, int width, int height, int left, int top, bool colored)
    {
        var page = 0;
        PixelRect area = default;
        while (page < pages.Count && !pages[page].TryPlace(width, height, out area)) page++;
        if (page == pages.Count)
        {
            pages.Add(new GlyphPage(page));
            pages[page].TryPlace(width, height, out area);
        }
        pages[page].Texture.Update(area, pixels);
        return new AtlasGlyph(page, (short)area.X, (short)area.Y, (short)width, (short)height, (short)left, (short)top, colored);
    }

    // Vertex colours multiply straight ones; a plain sign is white all over, also where it is clear.
    static byte[] Straight(ReadOnlySpan<byte> premultiplied, bool colored)
    {
        var pixels = premultiplied.ToArray();
        for (var i = 0; i < pixels.Length; i += 4)
        {
            int alpha = pixels[i + 3];
            for (var c = i; c < i + 3; c++)
                pixels[c] = !colored ? (byte)255 : alpha == 0 ? (byte)0 : (byte)Math.Min(255, pixels[c] * 255 / alpha);
        }
        return pixels;
    }
}
