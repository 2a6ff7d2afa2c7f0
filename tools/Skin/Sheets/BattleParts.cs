/*
 * Supplies the pieces shown over a fight: scrolls, cards, discs, rings and name slips. All pairs
 * names and sizes with drawing code, short ones in place and longer ones in the methods below,
 * which build on Paper's shapes and on Brush. Some drawings use the given rectangle, while others,
 * such as Disc and the rings, have their measures written in and must be changed along with their
 * size. Shadows, rods and wide strokes reach beyond the rectangle.
 */
using Skin.Painting;

namespace Skin.Sheets;

/// <summary>What lies over a fight.</summary>
static class BattleParts
{
    public static IEnumerable<Piece> All =>
    [
        new("Scroll", 120, 50, HandScroll) { Over = 16, Border = new(16, 0, 16, 0) },
        new("HangingScroll", 40, 60, HangingScroll) { Over = 13, Border = new(0, 16, 0, 16) },
        new("Card", 78, 92, (c, r) => Card(c, r, Colors.Silk)) { Over = 13 },
        new("CardFull", 78, 92, (c, r) =>
        {
            // The glow is drawn first and is not shifted down, so it shows evenly around the card
            // that covers its middle.
            c.Shadow(r, 4, 7, 0, 0.85f, Colors.Of("E5A021"));
            Card(c, r, Colors.Of("A8781E"));
        }) { Over = 19 },
        new("Disc", 100, 100, (c, r) => Disc(c, Colors.Of("FBF5E6"), Colors.Of("E0D2B2"))) { Over = 21 },
        new("DiscGrey", 100, 100, (c, r) => Disc(c, Colors.Of("C9BFA8"), Colors.Of("A79D88"))) { Over = 21 },
        new("Sector", 100, 100, (c, r) => c.Dot(new(50, 50), 49, SKColors.White)),
        // White, to take the colour of the skill's ring.
        new("DiscRing", 100, 100, (c, r) =>
        {
            Vector2 middle = new(50, 50);
            // A sweep of 6.2 stops just short of the full turn of 6.28. This broad stroke breaks
            // up as it dries; the thin one after it has no gaps along its way and holds the ring
            // together.
            new Brush(10, SKColors.White, 3) { Dryness = 0.4f, Opacity = 1, Touch = 0.7f }.Circle(c, middle, 46.5f, -2.5f, 6.2f);
            new Brush(4.5f, SKColors.White, 8) { Dryness = 0.12f, Opacity = 1, Touch = 0.8f }.Circle(c, middle, 47, -2.45f, 6.1f);
        }) { Over = 4 },
        new("StickRing", 124, 124, (c, r) =>
        {
            Vector2 middle = new(62, 62);
            c.Dot(middle, 60, Colors.Paper.Fade(0.34f));
            // At radius 59 and 14 wide the stroke reaches 66 from the middle, 4 beyond the piece's
            // edge.
            new Brush(14, Colors.Ink, 7) { Dryness = 0.75f, Opacity = 0.9f }.Circle(c, middle, 59, -0.6f, 6);
            for (var i = 0; i < 4; i++)
            {
                c.Save();
                // Turning about the middle carries the one upper triangle to the four sides, its
                // tip pointing outwards.
                c.RotateDegrees(i * 90, 62, 62);
                Triangle(c, new(62, 16), 5.5f, Colors.Ink.Fade(0.6f));
                c.Restore();
            }
        }) { Over = 6 },
        new("StickKnob", 50, 50, (c, r) => Frames.InkStone(c, new(25, 25), 25)) { Over = 10 },
        new("Steered", 12, 9, (c, r) =>
        {
            c.Save();
            // Triangle draws its tip at the top. Half a turn about the piece's middle brings it
            // from 0.5 down to 8.5.
            c.RotateDegrees(180, 6, 4.5f);
            Triangle(c, new(6, 0.5f), 5.2f, Colors.Vermilion);
            c.Restore();
        }),
        new("Cry", 92, 200, Cry) { Over = 10, Border = new(0, 60, 0, 90) },
        new("NameSlip", 16, 24, (c, r) => Slip(c, r, Colors.Paper)) { Border = new(4, 4, 4, 4) },
        new("NameSlipOn", 16, 24, (c, r) => Slip(c, r, Colors.Vermilion)) { Border = new(4, 4, 4, 4) },
    ];

    static void Slip(SKCanvas canvas, SKRect r, SKColor color)
    {
        canvas.Rect(r, color);
        canvas.Frame(r.Inset(0.4f), Colors.Ink.Fade(0.85f), 0.8f);
    }

    static void Rod(SKCanvas canvas, SKRect r, bool upright)
    {
        // The gradient runs across the rod, dark, light and dark again, which makes it look round.
        // Upright rods need it from left to right, lying ones from top to bottom.
        SKPoint end = upright ? new(r.Right, r.Top) : new(r.Left, r.Bottom);
        using var round = SKShader.CreateLinearGradient(new(r.Left, r.Top), end, [Colors.Of("2B211B"), Colors.Of("7A5A41"), Colors.Of("2B211B")], SKShaderTileMode.Clamp);
        using SKPaint wood = new() { IsAntialias = true, Shader = round };
        canvas.DrawRoundRect(r, 3, 3, wood);
        canvas.Frame(r, Colors.Of("15100D"), 0.9f, 3);
    }

    static void HandScroll(SKCanvas canvas, SKRect r)
    {
        // The sheet comes first, so that the rods lie over its ends.
        canvas.Mount(r, 4, Colors.Silk, Colors.Paper, 0, 5);
        foreach (var x in new[] { r.Left - 6, r.Right - 6 })
        {
            // The knobs are drawn before the rod, which covers their inner 2 units.
            canvas.Rect(new(x + 2, r.Top - 9, x + 10, r.Top - 3), Colors.Of("C9B88F"), 2);
            canvas.Rect(new(x + 2, r.Bottom + 3, x + 10, r.Bottom + 9), Colors.Of("C9B88F"), 2);
            Rod(canvas, new(x, r.Top - 5, x + 12, r.Bottom + 5), true);
        }
    }

    static void HangingScroll(SKCanvas canvas, SKRect r)
    {
        canvas.Mount(r, 5, Colors.Silk, Colors.Paper, 0, 4);
        foreach (var y in new[] { r.Top - 3, r.Bottom - 3 }) Rod(canvas, new(r.Left - 5, y, r.Right + 5, y + 6.5f), false);
    }

    static void Card(SKCanvas canvas, SKRect r, SKColor silk)
    {
        canvas.Mount(r, 4, silk, Colors.Paper, 2, 4);
        // The picture's frame ends 70 below the top whatever the height; on a card of 92 that
        // leaves 22 underneath.
        canvas.Frame(new(r.Left + 5, r.Top + 5, r.Right - 5, r.Top + 70), Colors.Ink.Fade(0.75f), 1);
    }

    static void Disc(SKCanvas canvas, SKColor light, SKColor dark)
    {
        // A square of 100 with corners of 50 is a circle, so the shadow fits the disc.
        canvas.Shadow(new(0, 0, 100, 100), 50, 7, 4, 0.42f);
        // The light sits up and to the left of the middle. The far rim is about 66 away from it,
        // beyond the 64 of the gradient, and Clamp keeps it dark there.
        using var shade = SKShader.CreateRadialGradient(new(40, 37), 64, [light, dark], SKShaderTileMode.Clamp);
        using SKPaint paper = new() { IsAntialias = true, Shader = shade };
        canvas.DrawCircle(50, 50, 50, paper);
        using var edge = Paper.Line(Colors.Ink.Fade(0.85f), 1.6f);
        canvas.DrawCircle(50, 50, 49.5f, edge);
    }

    static void Triangle(SKCanvas canvas, Vector2 tip, float half, SKColor color)
    {
        using SKPath path = new();
        // The tip is at the top, and the base lies one and a half times half below it.
        path.MoveTo(tip.X, tip.Y);
        path.LineTo(tip.X + half, tip.Y + half * 1.5f);
        path.LineTo(tip.X - half, tip.Y + half * 1.5f);
        path.Close();
        using var fill = Paper.Fill(color);
        canvas.DrawPath(path, fill);
    }

    /// <summary>A full brush drawn down the sheet; the middle can be stretched for longer names.</summary>
    static void Cry(SKCanvas canvas, SKRect r)
    {
        var ink = Colors.Of("231E1B");
        // Each further stroke is narrower, shorter and less dry, so it fills gaps left by the one
        // before: widths are 86, 80 and 74, and the ends lie at 197, 186 and 175.
        for (var i = 0; i < 3; i++)
            new Brush(86 - i * 6, ink, 12 + i * 5) { Dryness = 0.42f - i * 0.06f, Opacity = 0.97f, Touch = 0.86f }
                .Draw(canvas, t => new(46 + MathF.Sin(t * 3 + i) * 2.5f, 3 + i * 5 + t * (194 - i * 16)));
        // A solid block closes the gaps between the bristles from 26 to 120, so that no streaks
        // are drawn out there when the sheet is stretched.
        canvas.Rect(new(11, 26, 81, 120), ink);
    }
}
