/*
 * Paints the parts from which windows and controls are put together, with the borders that keep
 * their size and the room for shadows. All only collects names, sizes and delegates; drawing
 * starts when Sheet.Write calls Paint with a rectangle from zero to the piece's size, on a canvas
 * already moved and scaled. The private methods are shared where parts differ in colour or state.
 * Several use fixed coordinates instead of the rectangle, so a size in All and the numbers in its
 * method must change together.
 */
using Skin.Painting;

namespace Skin.Sheets;

/// <summary>Windows, slips and the parts of controls.</summary>
static class Frames
{
    /// <summary>
    /// Inside this class the name Sheet means this colour and hides the class Sheet of the same
    /// namespace.
    /// </summary>
    static readonly SKColor Sheet = Colors.Paper, Slip = Colors.Of("FAF4E4"), Shade = Colors.Of("E6DAC0");

    /// <summary>
    /// Title sways 1.5 units about y = 8; with a brush 9 wide it stays between 2 and 14 of the 16
    /// units and is not clipped.
    /// </summary>
    static readonly Brush title = new(9, Colors.Ink, 11) { Dryness = 0.85f, Opacity = 0.8f, Touch = 0.4f }, rule = new(2.4f, Colors.Ink, 7) { Dryness = 0.3f, Opacity = 0.45f, Touch = 0.2f };

    /// <summary>
    /// A square piece with one border for all four sides, counted from its own edge without over.
    /// Window keeps 72 - 2 * 30 = 12 units in the middle that stretch, so its corner pieces must
    /// fit into the outer 30.
    /// </summary>
    static Piece Sliced(string name, float size, float border, float over, Action<SKCanvas, SKRect> paint) =>
        new(name, size, size, paint) { Over = over, Border = new(border, border, border, border) };

    /// <summary>
    /// Builds new pieces at each reading. Borders stand as left, top, right, bottom; zeros for top
    /// and bottom mark a piece made to stretch sideways, such as Rule.
    /// </summary>
    public static IEnumerable<Piece> All =>
    [
        Sliced("Window", 72, 30, 24, Window),
        Sliced("Paper", 24, 8, 15, (c, r) => c.Mount(r, 4, Colors.Silk, Sheet)),
        Sliced("Slip", 16, 5, 0, (c, r) => Plain(c, r, Slip)),
        Sliced("SlipOn", 40, 14, 0, (c, r) =>
        {
            // Plain covers the whole slip, so the red stroke has to follow it. About 2 to 7 units
            // from the left, it lies inside the border of 14 and keeps its width.
            Plain(c, r, Colors.Of("F3E3BE"));
            new Brush(5, Colors.Vermilion, 4) { Dryness = 0.1f, Touch = 0.8f }.Line(c, 4.5f, 2.5f, 4.5f, 37.5f);
        }),
        Sliced("Well", 16, 5, 0, Well),
        Sliced("Note", 24, 8, 15, (c, r) => c.Mount(r, 1.5f, Colors.Gold, Colors.Of("2F2925"))),
        Sliced("Button", 32, 10, 11, (c, r) => Button(c, r, Colors.Silk)),
        Sliced("ButtonOn", 32, 10, 11, (c, r) => Button(c, r, Colors.Vermilion)),
        new("Ink", 120, 40, InkBlock) { Over = 4, Border = new(36, 0, 44, 0) },
        new("Tab", 60, 36, (c, r) => Tab(c, r, false)) { Over = 3, Border = new(10, 10, 10, 6) },
        new("TabOn", 60, 36, (c, r) => Tab(c, r, true)) { Over = 3, Border = new(10, 10, 10, 6) },
        new("Title", 160, 16, (c, r) => title.Draw(c, t => new(2 + t * 156, 8 + MathF.Sin(t * 5) * 1.5f))) { Border = new(60, 0, 80, 0) },
        new("Rule", 120, 6, (c, r) => rule.Line(c, 1, 3, 119, 3)) { Border = new(40, 0, 40, 0) },
        new("Box", 26, 26, (c, r) => Well(c, r.Inset(1))),
        new("Tick", 30, 30, Tick),
        new("Ring", 26, 26, (c, r) =>
        {
            c.Dot(new(13, 13), 11, Slip);
            new Brush(3, Colors.Ink, 5) { Dryness = 0.2f }.Circle(c, new(13, 13), 11, -2, 6.1f);
        }),
        new("Chosen", 60, 60, (c, r) => Round(c, Colors.Vermilion)) { Border = new(20, 20, 20, 20) },
        // Round what the keys have reached.
        new("Reached", 60, 60, (c, r) => Round(c, Colors.Jade)) { Border = new(20, 20, 20, 20) },
        new("Point", 26, 26, (c, r) => Blot(c, new(13, 13), 6, Colors.Vermilion)),
        new("Groove", 48, 10, Groove) { Border = new(6, 0, 6, 0) },
        new("Stroke", 96, 10, (c, r) => Stroke(c, r, 11, 15)) { Border = new(4, 0, 22, 0) },
        new("StrokeThin", 48, 5, (c, r) => Stroke(c, r, 6, 6)) { Border = new(4, 0, 10, 0) },
        new("Knob", 28, 28, (c, r) => InkStone(c, new(14, 14), 13)) { Over = 9 },
        new("Down", 18, 18, (c, r) => Arrow(c, r)),
        new("Cross", 24, 24, (c, r) =>
        {
            Brush stroke = new(3.6f, Colors.Ink, 3) { Dryness = 0.25f, Touch = 0.5f };
            stroke.Line(c, 5, 5, 19, 19);
            (stroke with { Seed = 6 }).Line(c, 19, 5, 5, 19);
        }),
        new("Rail", 12, 40, (c, r) => c.Rect(new(4.5f, 0, 7.5f, 40), Colors.Ink.Fade(0.22f), 1.5f)) { Border = new(0, 6, 0, 6) },
        new("Grip", 12, 48, (c, r) =>
        {
            c.Rect(r.Inset(1.5f), Colors.Silk, 2);
            c.Frame(r.Inset(1.5f), Colors.Ink.Fade(0.8f), 1, 2);
            c.Rect(new(4.5f, 5, 7.5f, 43), Colors.PaleSilk.Fade(0.7f), 1);
        }) { Border = new(0, 10, 0, 10) },
        new("Fibres", 128, 128, (c, r) => Paper.Fibres(c, 128, 150, Colors.Of("7A6A4A").Fade(0.085f))) { Tiles = true },
        new("Seal", 40, 40, (c, r) => c.Seal(r.Inset(1), Colors.Vermilion, 3)),
        new("SealInk", 40, 40, (c, r) => c.Seal(r.Inset(1), Colors.Ink, 4)),
    ];

    /// <summary>Dark silk, a lighter strip, paper that has yellowed towards its edges.</summary>
    static void Window(SKCanvas canvas, SKRect r)
    {
        // The shadow comes first, under all the rest, and needs Over = 24, since Sheet clips
        // beyond that.
        canvas.Shadow(r, 3, 8, 4, 0.45f);
        canvas.Rect(r, Colors.Of("5A5040"), 3);
        canvas.Frame(r.Inset(0.6f), Colors.Of("1D1815"), 1.2f, 3);
        canvas.Frame(r.Inset(4), Colors.PaleSilk.Fade(0.55f), 0.8f);
        var paper = r.Inset(8);
        canvas.Rect(paper, Sheet);
        canvas.Save();
        canvas.ClipRect(paper);
        // Twelve rings, each one unit further in and fainter: opacity 0.20 at i = 0, 0.07 at i =
        // 4, 0.013 at i = 11. A width just above the step of 1 lets them overlap without light
        // lines between.
        for (var i = 0; i < 12; i++) canvas.Frame(paper.Inset(i + 0.5f), Colors.Of("A58F60").Fade(0.20f * MathF.Exp(-i / 4f)), 1.05f);
        canvas.Restore();
        canvas.Frame(paper, Colors.Ink.Fade(0.75f), 1);
        // Corner pieces hold the silk.
        foreach (var (x, y) in new[] { (r.Left, r.Top), (r.Right, r.Top), (r.Left, r.Bottom), (r.Right, r.Bottom) })
        {
            // Signs that point from the corner into the window, so one outline serves all four. At
            // the upper right, x = 72 and sx = -1 take the long edge from 71 to 53. Exact
            // comparison holds because x and y were copied from r.
            float sx = x == r.Left ? 1 : -1, sy = y == r.Top ? 1 : -1;
            using SKPath corner = new();
            corner.MoveTo(x + sx, y + sy);
            corner.LineTo(x + sx * 19, y + sy);
            corner.LineTo(x + sx * 14, y + sy * 7);
            corner.LineTo(x + sx * 7, y + sy * 7);
            corner.LineTo(x + sx * 7, y + sy * 14);
            corner.LineTo(x + sx, y + sy * 19);
            corner.Close();
            using var fill = Paper.Fill(Colors.Of("2B2420"));
            canvas.DrawPath(corner, fill);
            canvas.Dot(new(x + sx * 4, y + sy * 4), 1.2f, Colors.PaleSilk);
        }
    }

    static void Plain(SKCanvas canvas, SKRect r, SKColor color)
    {
        canvas.Rect(r.Inset(0.5f), color, 1);
        canvas.Frame(r.Inset(0.75f), Colors.Silk.Fade(0.75f), 1, 1);
    }

    /// <summary>Sunk into the paper.</summary>
    static void Well(SKCanvas canvas, SKRect r)
    {
        canvas.Rect(r.Inset(0.5f), Shade, 1);
        // A faint band under the upper edge reads as shadow thrown inwards. It is measured from r
        // because Box passes an inset rectangle.
        canvas.Rect(new(r.Left + 1, r.Top + 1, r.Right - 1, r.Top + 3), Colors.Ink.Fade(0.14f));
        canvas.Frame(r.Inset(0.75f), Colors.Ink.Fade(0.6f), 1, 1);
    }

    static void Button(SKCanvas canvas, SKRect r, SKColor silk)
    {
        canvas.Mount(r, 3, silk, Slip, 2, 3);
        canvas.Rect(new(r.Left + 4, r.Bottom - 6, r.Right - 4, r.Bottom - 4), Colors.Silk.Fade(0.16f));
    }

    /// <summary>One broad stroke that a word in paper colour is written on.</summary>
    static void InkBlock(SKCanvas canvas, SKRect r)
    {
        // Each stroke is thinner, less dry and 5 units shorter than the last, ending at x = 118,
        // 113 and 108, so the right end thins out in steps.
        for (var i = 0; i < 3; i++)
            new Brush(37 - i * 3, Colors.Of("241E1B"), 12 + i * 5) { Dryness = 0.3f - i * 0.08f, Opacity = 0.97f, Touch = 0.92f }
                .Draw(canvas, t => new(3 + t * (115 - i * 5), 20 + MathF.Sin(t * 3 + i) * 0.8f));
        // Closes the streaks from 8 to 82. The stretched part, 36 to 120 - 44 = 76, is therefore
        // solid; gaps there would be drawn out into bars.
        canvas.Rect(new(8, 4, 82, 36), Colors.Of("241E1B"));
    }

    static void Tab(SKCanvas canvas, SKRect r, bool on)
    {
        canvas.Rect(r, on ? Sheet : Colors.Of("D3C6A6"), 2);
        // The frame comes before the strip for the chosen tab, which has to cover its lower line
        // and reaches 1.5 units below r, into the room that Over = 3 leaves.
        canvas.Frame(r.Inset(0.5f), Colors.Ink.Fade(on ? 0.8f : 0.55f), 1, 2);
        // The chosen one goes over into the sheet below it.
        if (on) canvas.Rect(new(r.Left + 1, r.Bottom - 2, r.Right - 1, r.Bottom + 1.5f), Sheet);
        canvas.Rect(new(r.Left + 1, r.Top + 1, r.Right - 1, r.Top + (on ? 4.5f : 3)), on ? Colors.Vermilion : Colors.Silk);
    }

    /// <summary>
    /// Two legs that meet at (12, 23). The short one takes 0.35 of t, close to its share of the
    /// length, so the pace is nearly even: t = 0.675 is halfway up the long leg, at (19.5, 13.5).
    /// </summary>
    static void Tick(SKCanvas canvas, SKRect r) =>
        new Brush(5, Colors.Vermilion, 9) { Dryness = 0.35f, Touch = 0.35f, Opacity = 1 }.Draw(canvas, t =>
            t < 0.35f ? Vector2.Lerp(new(5, 14), new(12, 23), t / 0.35f) : Vector2.Lerp(new(12, 23), new(27, 4), (t - 0.35f) / 0.65f));

    /// <summary>
    /// Four strokes run clockwise round a field of exactly 60 units and cross at the corners,
    /// inside the borders of 20.
    /// </summary>
    static void Round(SKCanvas canvas, SKColor color)
    {
        Brush stroke = new(4.5f, color, 7) { Dryness = 0.12f, Touch = 0.7f };
        stroke.Line(canvas, 3, 4, 57, 4);
        stroke.Line(canvas, 56, 3, 56, 57);
        stroke.Line(canvas, 57, 56, 3, 56);
        stroke.Line(canvas, 4, 57, 4, 3);
    }

    static void Blot(SKCanvas canvas, Vector2 at, float radius, SKColor color)
    {
        for (var i = 0; i < 7; i++)
            canvas.Dot(at + new Vector2(Noise.Hash(i, 1) - 0.5f, Noise.Hash(i, 2) - 0.5f) * radius * 0.5f, radius * (0.7f + 0.3f * Noise.Hash(i, 3)), color);
    }

    static void Groove(SKCanvas canvas, SKRect r)
    {
        canvas.Rect(r, Colors.Of("2A2421").Fade(0.85f), 1.5f);
        canvas.Rect(r.Inset(1.5f), Colors.Of("D8CBAE"));
    }

    /// <summary>White, to be tinted: full at its beginning, running dry at its end.</summary>
    static void Stroke(SKCanvas canvas, SKRect r, int bristles, float tail)
    {
        for (var i = 0; i < bristles; i++)
        {
            // Rows of equal height with uneven ends. With Hash from 0 to 1, the piece Stroke ends
            // between 80 and 95, beyond 96 - 22 = 74 where stretching stops, so the ragged end
            // keeps its shape.
            float top = r.Height * i / bristles, end = r.Width - 1 - tail * MathF.Pow(Noise.Hash(i, 8), 1.2f), height = r.Height / bristles;
            // Whole-number division picks the pure white rows: i = 2 to 4 of 11 bristles, i = 1
            // and 2 of 6. The others grow greyer downwards, from 0.12 to about 0.2.
            var shade = i * 10 / bristles is > 0 and < 4 ? 0 : 0.12f + 0.10f * i / bristles;
            canvas.Rect(new(0, top, end, top + height + 0.25f), Colors.Mix(SKColors.White, SKColors.Gray, shade));
            // A bristle that touches down once more.
            if (i % 3 == 1) canvas.Rect(new(end + tail * 0.12f, top, Math.Min(r.Width - 1, end + tail * 0.35f), top + height), SKColors.White.Fade(0.75f));
        }
    }

    public static void InkStone(SKCanvas canvas, Vector2 at, float radius)
    {
        canvas.Shadow(new(at.X - radius, at.Y - radius, at.X + radius, at.Y + radius), radius, 3, 2.5f, 0.45f);
        // The light sits to the upper left: for the knob at (10.1, 9.45), reaching 18.2. The far
        // lower right is 1.46 radii away, past the gradient's 1.4, and Clamp keeps it dark.
        using var light = SKShader.CreateRadialGradient(new(at.X - radius * 0.3f, at.Y - radius * 0.35f), radius * 1.4f,
            [Colors.Of("544C46"), Colors.Of("1D1917")], SKShaderTileMode.Clamp);
        using SKPaint stone = new() { IsAntialias = true, Shader = light };
        canvas.DrawCircle(at.X, at.Y, radius, stone);
        using var rim = Paper.Line(Colors.Of("8D8272"), radius * 0.06f);
        canvas.DrawCircle(at.X, at.Y, radius * 0.78f, rim);
        using var edge = Paper.Line(Colors.Of("120E0C"), 1.1f);
        canvas.DrawCircle(at.X, at.Y, radius, edge);
    }

    static void Arrow(SKCanvas canvas, SKRect r)
    {
        using SKPath path = new();
        path.MoveTo(3, 6);
        path.LineTo(15.5f, 5.5f);
        path.LineTo(9, 13.5f);
        path.Close();
        using var fill = Paper.Fill(Colors.Ink);
        canvas.DrawPath(path, fill);
    }
}
