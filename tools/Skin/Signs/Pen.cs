/*
 * Turns short texts of points into washes and brush strokes. Wash and Stroke both get their line
 * from Curve; Ink, Loop and Color are Stroke with a colour and an open or closed line. The public
 * drawing methods return the pen, so calls can be chained, and each paints over what came before.
 */
using System.Globalization;
using Skin.Painting;

namespace Skin.Signs;

/// <summary>
/// Draws a sign on a square of 48 units, washes first and ink over them. Points are written "x,y x,y" and joined by a soft
/// curve; a point that stands twice is a corner.
/// </summary>
sealed class Pen(SKCanvas canvas, SKColor ink)
{
    /// <summary>
    /// Gives each stroke and circle its own number for the brush. A stroke put in early shifts the
    /// numbers of those after it; washes and dots do not count.
    /// </summary>
    int strokes;

    /// <summary>The game's own brush font, which lies beside the pictures.</summary>
    public static SKFont Letters(float size) => new(SKTypeface.FromFile("content/Fonts/Kai.ttf"), size);

    /// <summary>A closed area in watercolour: pale towards the light, darker where the paint dried at its edge.</summary>
    public Pen Wash(SKColor color, string points)
    {
        var curve = Curve(points, true);
        using SKPath area = new();
        area.AddPoly([.. curve.Select(p => new SKPoint(p.X, p.Y))]);
        using var light = SKShader.CreateLinearGradient(new(8, 4), new(40, 44), [Colors.Mix(color, Colors.Paper, 0.35f), color], SKShaderTileMode.Clamp);
        using SKPaint paint = new() { IsAntialias = true, Shader = light };
        canvas.DrawPath(area, paint);
        canvas.Save();
        // Cuts off the outer half of the rim, so only 1.2 of its 2.4 units remain, inside the
        // area.
        canvas.ClipPath(area, antialias: true);
        using var rim = Paper.Line(Colors.Mix(color, Colors.Ink, 0.45f).Fade(0.35f), 2.4f);
        canvas.DrawPath(area, rim);
        canvas.Restore();
        return this;
    }

    public Pen Ink(float width, string points) => Stroke(width, ink, points, false);
    public Pen Loop(float width, string points) => Stroke(width, ink, points, true);
    public Pen Color(SKColor color, float width, string points) => Stroke(width, color, points, false);

    public Pen Dot(float x, float y, float radius, SKColor? color = null)
    {
        canvas.Dot(new(x, y), radius, color ?? ink);
        return this;
    }

    public Pen Circle(float width, float x, float y, float radius, SKColor? color = null)
    {
        new Brush(width, color ?? ink, ++strokes) { Dryness = 0.15f, Opacity = 1, Touch = 0.7f }.Circle(canvas, new(x, y), radius, -2.2f, 6.35f);
        return this;
    }

    Pen Stroke(float width, SKColor color, string points, bool closed)
    {
        var curve = Curve(points, closed);
        new Brush(width, color, ++strokes) { Dryness = 0.12f, Opacity = 1, Touch = closed ? 0.75f : 0.35f }.Draw(canvas, t =>
        {
            // Finds the place between two neighbouring points. Of 21 points, t = 0.5 gives point
            // 10; at t = 1 the Min keeps i at 19 with a fraction of 1, so i + 1 stays in range.
            var at = t * (curve.Length - 1);
            var i = Math.Min((int)at, curve.Length - 2);
            return Vector2.Lerp(curve[i], curve[i + 1], at - i);
        });
        return this;
    }

    static Vector2[] Curve(string text, bool closed)
    {
        const int Steps = 10;
        float[] numbers = [.. text.Split(' ', ',').Select(word => float.Parse(word, CultureInfo.InvariantCulture))];
        Vector2[] p = [.. numbers.Chunk(2).Select(xy => new Vector2(xy[0], xy[1]))];
        List<Vector2> curve = [];
        int n = p.Length, last = closed ? n : n - 1;
        // Neighbours wrap round a closed line, so -1 is the last point; on an open line the end
        // points stand in for those missing.
        Vector2 At(int i) => closed ? p[(i + n) % n] : p[Math.Clamp(i, 0, n - 1)];
        for (var i = 0; i < last; i++)
        {
            Vector2 a = At(i - 1), b = At(i), c = At(i + 1), d = At(i + 2);
            // A doubled point adds no length of its own, but as neighbour to the pieces on either
            // side it cuts their bend, which makes the corner.
            if (b == c) continue;
            for (var s = 0; s < Steps; s++)
            {
                var t = (float)s / Steps;
                // A Catmull-Rom curve: it passes through b at t = 0 and nears c, which the next
                // piece adds as its own start.
                curve.Add(0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t));
            }
        }
        // Adds the end, which the steps leave out: three open points give 2 * 10 + 1 = 21. On a
        // closed line it is the first point again.
        curve.Add(At(last));
        return [.. curve];
    }
}
