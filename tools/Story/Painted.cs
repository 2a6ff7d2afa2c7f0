/*
 * Paints the pictures drawn by hand, straight onto a canvas the caller provides. Stroke, Sign and
 * Name clear it and cover a field of Width by Height, while Opening adds only a brush stroke to
 * what is there. Mount draws the border and has to come after the picture. Scatter comes from
 * Noise.Hash with fixed numbers instead of a random source.
 */
using System;
using System.Numerics;
using SkiaSharp;
using Skin.Painting;

namespace Story;

/// <summary>The pictures that show no place of the world, and the mounting of all.</summary>
static class Painted
{
    /// <summary>
    /// The pictures use fixed coordinates made for this size, so another size would not move or
    /// scale what they show.
    /// </summary>
    public const int Width = 860, Height = 560;

    static readonly SKColor wood = Colors.Of("8A6B4A"), pale = Colors.Of("EFE6D2");

    /// <summary>What grows on the paper when the game starts.</summary>
    public static void Opening(SKCanvas canvas) => Sweep(canvas, 96, t => new(60 + t * 1320, 190 - 46 * MathF.Sin(t * 5.4f) - 20 * t));

    /// <summary>The first stroke of all, still wet at its beginning.</summary>
    public static void Stroke(SKCanvas canvas)
    {
        canvas.Clear(pale);
        Paper.Fibres(canvas, Width, 900, Colors.Of("7A6A4A").Fade(0.1f));
        Sweep(canvas, 118, t => new(96 + t * 670, 330 - 74 * MathF.Sin(t * 2.9f) + 26 * t));
        for (var i = 0; i < 26; i++)
            canvas.Dot(new(110 + Noise.Hash(i, 3) * 260, 400 + Noise.Hash(i, 4) * 90), 1.5f + 6 * Noise.Hash(i, 5) * Noise.Hash(i, 6), Colors.Ink.Fade(0.85f));
    }

    /// <summary>A sign whose name runs off it, upwards and away, or is whole again.</summary>
    public static void Sign(SKCanvas canvas, string kai, bool isWhole = false)
    {
        canvas.Clear(Colors.Of("D9CDB4"));
        Paper.Fibres(canvas, Width, 900, Colors.Of("7A6A4A").Fade(0.12f));
        // The posts run down to 590, past the lower edge at 560, so that they seem to stand in the
        // ground below.
        foreach (var x in (float[])[196, 664])
            new Brush(34, Colors.Of("4A3527"), (int)x) { Dryness = 0.1f, Touch = 0.95f, Opacity = 1 }.Line(canvas, x, 130, x - 4, 590);
        canvas.Shadow(new(120, 176, 740, 404), 4, 12, 10, 0.4f);
        // Four boards 62 wide at steps of 56 overlap by 6 and fill 175 to 405, just over the
        // height of the frame.
        for (var board = 0; board < 4; board++)
            new Brush(62, Colors.Mix(wood, Colors.Of("B89468"), 0.3f * Noise.Hash(board, 8)), 30 + board) { Dryness = 0.04f, Touch = 1, Opacity = 1 }
                .Line(canvas, 118 + 6 * Noise.Hash(board), 206 + board * 56, 742 - 8 * Noise.Hash(board, 2), 206 + board * 56);
        canvas.Frame(new(120, 176, 740, 404), Colors.Ink.Fade(0.85f), 5, 3);
        // The name of the ferry, drunk from its end.
        canvas.SaveLayer();
        using (SKFont font = new(SKTypeface.FromFile(kai), 176))
        using (var ink = Paper.Fill(Colors.Ink.Fade(0.9f)))
        {
            canvas.DrawText("渡", 196, 352, font, ink);
            canvas.DrawText("口", 474, 352, font, ink);
        }
        // The layer must be closed on this way out too, or the letters would not reach the board
        // here.
        if (isWhole)
        {
            canvas.Restore();
            return;
        }
        // DstOut takes away what is already on the layer, by the alpha of the circle; its black
        // does not show. Because the letters have a layer to themselves, the wood beneath stays
        // whole.
        using (SKPaint gone = new() { BlendMode = SKBlendMode.DstOut, IsAntialias = true })
            for (var i = 0; i < 1500; i++)
            {
                // The root crowds the circles towards the right: 0.25 becomes 0.5, so for even
                // hashes three quarters lie in the right half. Size and alpha grow with t as well,
                // which leaves the first letter mostly legible.
                var t = MathF.Sqrt(Noise.Hash(i, 21));
                gone.Color = SKColors.Black.Fade(0.35f + 0.5f * t);
                canvas.DrawCircle(230 + t * 450, 190 + 200 * Noise.Hash(i, 22), 2 + 11 * t * Noise.Hash(i, 23), gone);
            }
        canvas.Restore();
        for (var i = 0; i < 150; i++)
        {
            var t = MathF.Pow(Noise.Hash(i, 11), 0.8f);
            // Runs from 440, 300 up to 820, 50 as t goes from 0 to 1, ever steeper through t
            // squared. With hashes from 0 to 1 the scatter in height narrows from 45 to 18 either
            // way.
            Vector2 at = new(440 + t * 380 + 40 * (Noise.Hash(i, 12) - 0.5f), 300 - 250 * t * t + 90 * (Noise.Hash(i, 13) - 0.5f) * (1 - 0.6f * t));
            canvas.Dot(at, 1 + 7 * Noise.Hash(i, 14) * Noise.Hash(i, 15), Colors.Ink.Fade(0.9f - 0.3f * t));
        }
    }

    /// <summary>An empty slip that waits, with a brush beside it.</summary>
    public static void Name(SKCanvas canvas)
    {
        canvas.Clear(Colors.Of("CDBF9F"));
        Paper.Fibres(canvas, Width, 900, Colors.Of("7A6A4A").Fade(0.16f));
        // Only the slip is tilted; the seal and the brush are placed after Restore, in upright
        // coordinates.
        canvas.Save();
        canvas.RotateDegrees(-4, 340, 280);
        canvas.Mount(new(212, 40, 452, 520), 13, Colors.Silk, Colors.Paper, 2, 14);
        canvas.Restore();
        canvas.Seal(new(388, 424, 440, 476), Colors.Vermilion, 3);
        // Handle, collar and a wet tip.
        new Brush(25, Colors.Of("6B4A32"), 9) { Dryness = 0.02f, Touch = 0.96f, Opacity = 1 }.Line(canvas, 770, 30, 612, 306);
        // Collar, hair and ink each begin a little before the end of the part above, so this order
        // hides the joints.
        new Brush(31, Colors.Gold, 4) { Dryness = 0.02f, Touch = 1, Opacity = 1 }.Line(canvas, 619, 294, 606, 316);
        new Brush(40, Colors.Of("E8DCC2"), 6) { Dryness = 0.05f, Touch = 0.5f, Opacity = 1 }.Line(canvas, 609, 312, 574, 374);
        new Brush(32, Colors.Ink, 7) { Dryness = 0.15f, Touch = 0.2f, Opacity = 1 }.Line(canvas, 590, 344, 548, 418);
        canvas.Dot(new(538, 452), 7, Colors.Ink);
        canvas.Dot(new(530, 482), 4, Colors.Ink);
    }

    /// <summary>
    /// Three passes over one path, each narrower and less dry: 96, 84.5 and 73 wide with dryness
    /// 0.75, 0.55 and 0.35. The edge stays ragged while the middle fills up.
    /// </summary>
    static void Sweep(SKCanvas canvas, float width, Func<float, Vector2> path)
    {
        for (var i = 0; i < 3; i++) new Brush(width * (1 - i * 0.12f), Colors.Ink, 5 + i * 4) { Dryness = 0.75f - i * 0.2f, Opacity = 0.92f, Touch = 0.72f }.Draw(canvas, path);
    }

    /// <summary>
    /// The insets 4 and 0.7 are half the widths 8 and 1.4, so lines centred on them end flush with
    /// the edge. Silk goes first, since both ink lines lie over its borders.
    /// </summary>
    public static void Mount(SKCanvas canvas)
    {
        SKRect all = new(0, 0, Width, Height);
        canvas.Frame(all.Inset(4), Colors.Silk, 8);
        canvas.Frame(all.Inset(8.5f), Colors.Ink.Fade(0.8f), 1.5f);
        canvas.Frame(all.Inset(0.7f), Colors.Ink.Fade(0.9f), 1.4f);
    }
}
