/*
 * Supplies the seal's two halves, the cutting stroke and the circle. Half draws the whole seal
 * twice through opposite clips, so the halves fit together when laid over each other. The pieces
 * are set up once and kept.
 */
using Skin.Painting;
using Skin.Signs;

namespace Skin.Sheets;

/// <summary>The seal over a drawn card, in the two halves into which a stroke cuts it, that stroke, and the circle round the seal.</summary>
static class DrawParts
{
    const float Side = 200;

    public static IReadOnlyList<Piece> All { get; } =
    [
        new("SealAbove", Side, Side, static (c, r) => Half(c, r, true)) { Over = 6 },
        new("SealBelow", Side, Side, static (c, r) => Half(c, r, false)) { Over = 6 },
        new("Stroke", 460, 96, static (c, r) =>
        {
            // Later strokes are narrower and wetter, with Dryness at 0.9, 0.6 and 0.3, and fill
            // the first one's gaps.
            for (var i = 0; i < 3; i++)
                new Brush(80 - i * 12, Colors.Of("241E1B"), 21 + i * 7) { Dryness = 0.9f - i * 0.3f, Opacity = 0.97f, Touch = 0.82f }
                    .Draw(c, t => new(8 + t * (444 - i * 60), 52 - MathF.Sin(t * 2.6f) * 8));
        }),
        new("Circle", 460, 460, static (c, r) =>
        {
            for (var i = 0; i < 2; i++)
                new Brush(44 - i * 14, Colors.Of("241E1B"), 5 + i * 9) { Dryness = 0.85f - i * 0.2f, Opacity = 0.9f, Touch = 0.5f }.Circle(c, new(230, 230), 200 - i * 3, 1.9f, 5.9f);
        }),
    ];

    // Cut from the lower left to the upper right.
    static void Half(SKCanvas canvas, SKRect r, bool above)
    {
        using SKPath cut = new();
        // Both halves share the four points of the cut; this closes the area beyond the upper or
        // the lower edge.
        var end = above ? -20 : Side + 20;
        cut.AddPoly([new(-20, Side * 0.66f), new(Side * 0.42f, Side * 0.53f), new(Side * 0.56f, Side * 0.5f), new(Side + 20, Side * 0.3f), new(Side + 20, end), new(-20, end)]);
        canvas.Save();
        canvas.ClipPath(cut, antialias: true);
        // The seed must be the same for both halves, or edges and specks would not match at the
        // cut.
        canvas.Seal(r.Inset(2), Colors.Vermilion, 8);
        canvas.Frame(r.Inset(15), Colors.Paper.Fade(0.92f), 4, 3);
        using var font = Pen.Letters(150);
        using var paper = Paper.Fill(Colors.Paper);
        canvas.DrawText("魂", Side / 2, Side / 2 + 54, SKTextAlign.Center, font, paper);
        canvas.Restore();
    }
}
