using System;
using System.Numerics;
using Looks;
using Platform.Files;
using Platform.Graphics;
using Platform.Maths;

namespace Gallery.Interface;

/// <summary>Paper, ink and silk for the gallery's panels.</summary>
static class Skin
{
    public static readonly Color Paper = Palette.Paper, Mist = Palette.Mist, Ink = Palette.Ink, Silk = Palette.Silk,
        Vermilion = Palette.Vermilion, Jade = Palette.Jade, Gold = Palette.Gold;

    /// <summary>A sheet in a silk border.</summary>
    public static Sprite Sheet() => Resources.Load<SpriteSheet>("UI/Skin")!.Find("Paper")!;
    /// <summary>A plain slip with a thin line, for what lies on a sheet; white, to be tinted.</summary>
    public static Sprite Slip() => Paint("slip", 12, 3, p => 6 - MathF.Max(MathF.Abs(p.X), MathF.Abs(p.Y)) < 1 ? Palette.Silk : Color.White);

    public static Sprite Disc() => Paint("disc", 64, 0, p => Color.White.WithAlpha(Math.Clamp(31.5f - p.Length(), 0, 1)));

    public static Sprite Coin() => Paint("coin", 64, 0, p =>
        (p.Length() < 24 && MathF.Max(MathF.Abs(p.X), MathF.Abs(p.Y)) > 9 ? Palette.Gold : Palette.Silk).WithAlpha(Math.Clamp(31.5f - p.Length(), 0, 1)));

    public static Sprite Ring() => Paint("ring", 64, 0, p => Color.White.WithAlpha(Math.Clamp(31.5f - p.Length(), 0, 1) * Math.Clamp(p.Length() - 25, 0, 1)));

    /// <summary>A ground that ends in the mist. Its edge is a little darker than that, for it lies in the light.</summary>
    public static Sprite Clearing() => Paint("clearing", 256, 0, p =>
        Color.Lerp(Color.Parse("D6C9AD"), new Color(Palette.Mist.R, Palette.Mist.G / 1.02f, Palette.Mist.B / 1.07f), (p.Length() - 24) / 50));

    /// <param name="color">Of a pixel, seen from the middle.</param>
    static Sprite Paint(string name, int size, float border, Func<Vector2, Color> color)
    {
        var pixels = new byte[size * size * 4];
        for (var i = 0; i < size * size; i++)
        {
            Color32 c = color(new Vector2(i % size + 0.5f, i / size + 0.5f) - new Vector2(size / 2f));
            (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2], pixels[i * 4 + 3]) = (c.R, c.G, c.B, c.A);
        }
        return new Sprite(new Texture(name, size, size, pixels), Vector2.Zero, new Vector2(size), name: name) { Border = new Vector4(border) };
    }
}
