/*
 * Draws one pointing hand from fixed outlines, laid over each other as sleeve, hand and the lines
 * between the fingers.
 */
using Skin.Painting;
using Skin.Sheets;

namespace Skin.Signs;

/// <summary>The hand with which the guidance points. Its finger ends near the upper left corner.</summary>
static class Hands
{
    public static IEnumerable<Piece> All => [new("Hand", 96, 96, (c, r) => Draw(c))];

    static void Draw(SKCanvas c)
    {
        // Acts on points after the shift below it: the fingertip at (27, 4) first moves to (43,
        // 8), then turns to about (27, 13.5).
        c.RotateDegrees(-24, 48, 48);
        c.Translate(16, 4);
        using var hand = SKPath.ParseSvgPathData("M22,11 Q22,4 27,4 Q32,4 32,11 L32,33 Q37,28 42,33 Q47,30 51,36 Q57,34 58,42 L57,59 Q54,71 45,76 L27,76 Q18,70 12,58 L6,48 Q5,41 12,43 L22,52 Z");
        using var folds = SKPath.ParseSvgPathData("M32,33 L32,46 M42,34 L42,46 M51,37 L51,47");
        using var sleeve = SKPath.ParseSvgPathData("M23,75 L49,75 L52,89 L20,89 Z");
        using SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round, StrokeWidth = 3.6f };
        void Lay(SKPath path, SKColor fill)
        {
            (paint.Style, paint.Color) = (SKPaintStyle.Fill, fill);
            c.DrawPath(path, paint);
            (paint.Style, paint.Color) = (SKPaintStyle.Stroke, Colors.Ink);
            c.DrawPath(path, paint);
        }
        Lay(sleeve, Colors.Vermilion);
        Lay(hand, Colors.Of("FBF3E2"));
        // Lay leaves the paint set to stroke in ink, and the folds rely on that; only the width
        // changes.
        paint.StrokeWidth = 2.6f;
        c.DrawPath(folds, paint);
    }
}
