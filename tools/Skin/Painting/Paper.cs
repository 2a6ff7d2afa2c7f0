/*
 * Gives the canvas the basic shapes from which sheets, cards and seals are put together. Fill and
 * Line make the paints, the small methods draw one shape and dispose of its paint, and Mount
 * stacks them into a bordered sheet. Fibres and Seal take their irregularities from Noise.Hash, so
 * the same arguments give the same picture.
 */
namespace Skin.Painting;

/// <summary>Sheets, slips and their mounting.</summary>
static class Paper
{
    /// <summary>
    /// The caller owns the paint and has to dispose of it; the same holds for Line.
    /// </summary>
    public static SKPaint Fill(SKColor color) => new() { IsAntialias = true, Color = color };
    public static SKPaint Line(SKColor color, float width) => new() { IsAntialias = true, Color = color, Style = SKPaintStyle.Stroke, StrokeWidth = width };

    public static SKRect Inset(this SKRect r, float by) => new(r.Left + by, r.Top + by, r.Right - by, r.Bottom - by);

    public static void Rect(this SKCanvas canvas, SKRect r, SKColor color, float radius = 0)
    {
        using var paint = Fill(color);
        canvas.DrawRoundRect(r, radius, radius, paint);
    }

    public static void Frame(this SKCanvas canvas, SKRect r, SKColor color, float width, float radius = 0)
    {
        using var paint = Line(color, width);
        canvas.DrawRoundRect(r, radius, radius, paint);
    }

    public static void Dot(this SKCanvas canvas, Vector2 p, float radius, SKColor color)
    {
        using var paint = Fill(color);
        canvas.DrawCircle(p.X, p.Y, radius, paint);
    }

    /// <summary>
    /// Draws just the blurred shape, so it must come before whatever casts it. With down at 0 and a
    /// bright colour it serves as a glow.
    /// </summary>
    public static void Shadow(this SKCanvas canvas, SKRect r, float radius, float blur, float down, float alpha = 0.38f, SKColor? color = null)
    {
        using var paint = Fill((color ?? Colors.Of("1C1512")).Fade(alpha));
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        paint.MaskFilter = soft;
        canvas.DrawRoundRect(new(r.Left, r.Top + down, r.Right, r.Bottom + down), radius, radius, paint);
    }

    /// <summary>Paper on a silk border, with an ink line around each.</summary>
    public static void Mount(this SKCanvas canvas, SKRect r, float border, SKColor silk, SKColor paper, float radius = 2, float shadow = 5)
    {
        // The order is from back to front, as each step covers part of the one before. A shadow of
        // 0 leaves it out.
        if (shadow > 0) canvas.Shadow(r, radius, shadow, 3);
        canvas.Rect(r, silk, radius);
        // Half the line's width inwards, so that the line stays within r.
        canvas.Frame(r.Inset(0.5f), Colors.Of("1D1815").Fade(0.85f), 1, radius);
        canvas.Rect(r.Inset(border), paper);
        canvas.Frame(r.Inset(border), Colors.Ink.Fade(0.6f), 0.9f);
    }

    /// <summary>Short fibres that go over the edges and come in again on the other side.</summary>
    public static void Fibres(SKCanvas canvas, float size, int count, SKColor color)
    {
        using var paint = Line(color, 0.7f);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(Noise.Hash(i, 1) * MathF.Tau);
            // The product of two chances favours short fibres: the length runs from 2 to 14 but is
            // about 5 on average.
            float x = Noise.Hash(i, 2) * size, y = Noise.Hash(i, 3) * size, length = 2 + 12 * Noise.Hash(i, 4) * Noise.Hash(i, 5);
            // Nine copies, one size apart, bring back on the far side what runs over an edge or a
            // corner.
            for (var dx = -1; dx <= 1; dx++)
                for (var dy = -1; dy <= 1; dy++)
                    canvas.DrawLine(x + dx * size, y + dy * size, x + dx * size + cos * length, y + dy * size + sin * length, paint);
        }
    }

    /// <summary>A carved stamp: uneven edges, specks where the paste did not take.</summary>
    public static void Seal(this SKCanvas canvas, SKRect r, SKColor color, int seed = 1)
    {
        const int EachSide = 7;
        using SKPath edge = new();
        for (var i = 0; i < EachSide * 4; i++)
        {
            // T stops at 6/7, because the next side begins with the corner. The wobble is at most
            // 1.25 parts in 100 of the width either way.
            float t = i % EachSide / (float)EachSide, wobble = (Noise.Hash(i, seed) - 0.5f) * r.Width * 0.025f;
            // Goes clockwise from the upper left. Point 7 is the first of the second side and
            // gives the upper right corner.
            var p = (i / EachSide) switch { 0 => new(t, 0), 1 => new(1, t), 2 => new(1 - t, 1), _ => new Vector2(0, 1 - t) };
            // The wobble acts across the side: up and down on the upper and lower one, sideways on
            // the others.
            p = new Vector2(r.Left, r.Top) + p * new Vector2(r.Width, r.Height) + (i / EachSide % 2 == 0 ? new Vector2(0, wobble) : new Vector2(wobble, 0));
            if (i == 0) edge.MoveTo(p.X, p.Y);
            else edge.LineTo(p.X, p.Y);
        }
        edge.Close();
        using var paste = Fill(color);
        canvas.DrawPath(edge, paste);
        // Specks grow in number with the width: a seal 196 wide gets 157.
        for (var i = 0; i < r.Width * 0.8f; i++)
        {
            Vector2 at = new(r.Left + Noise.Hash(i, seed + 5) * r.Width, r.Top + Noise.Hash(i, seed + 6) * r.Height);
            canvas.Dot(at, 0.3f + 0.5f * Noise.Hash(i, seed + 7), Colors.Paper.Fade(0.5f));
        }
    }
}
