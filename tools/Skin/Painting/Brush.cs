/*
 * Draws a stroke along a path given as a function from 0 to 1. Draw splits the width into
 * bristles, and each follows the path at its own distance from the middle, with its own start,
 * end, thickness and gaps. Line and Circle merely supply such a path. Chance comes from Seed, so
 * the same brush on the same path gives the same stroke.
 */
namespace Skin.Painting;

/// <summary>A row of bristles, each of which runs dry at its own time.</summary>
/// <param name="Width">Where it is pressed most.</param>
sealed record Brush(float Width, SKColor Color, int Seed = 1)
{
    const int Steps = 48;

    /// <summary>Share of the way on which bristles may run dry.</summary>
    public float Dryness { get; init; } = 0.5f;
    public float Opacity { get; init; } = 0.9f;
    /// <summary>Share of the width at both ends.</summary>
    public float Touch { get; init; } = 0.6f;

    public void Draw(SKCanvas canvas, Func<float, Vector2> path)
    {
        // Thin brushes still get five bristles; a width of 10 gets 18.
        var bristles = Math.Max(5, (int)(Width * 1.8f));
        using SKPaint paint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        for (var b = 0; b < bristles; b++)
        {
            // Use must stay below 7, or a bristle would share its chances with the next one.
            float Chance(int use) => Noise.Hash(b * 7 + use, Seed);
            float side = (b + 0.5f) / bristles * 2 - 1 + (Chance(0) - 0.5f) * 0.2f, begin = Chance(1) * 0.025f;
            // Outer bristles may end sooner: at a Dryness of 0.5 near the middle after about 0.82
            // of the way, at the rim after about half.
            var end = 1 - Dryness * MathF.Pow(Chance(2), 1.3f) * (0.35f + 0.65f * MathF.Abs(side));
            paint.StrokeWidth = Width / bristles * (1.5f + 1.4f * Chance(3));
            paint.Color = Color.Fade(Opacity * (0.55f + 0.45f * Chance(4)));
            using SKPath line = new();
            var down = false;
            for (var i = 0; i <= Steps; i++)
            {
                var t = (float)i / Steps;
                // Noise stays within 1, so gaps need t * Dryness above 0.125. A brush with a
                // Dryness of 0.12 has none.
                var skips = t > 0.3f && Noise.Soft(t * 13, Seed * 31 + b) > 1.1f - t * Dryness * 0.8f;
                if (t < begin || t > end || skips)
                {
                    down = false;
                    continue;
                }
                // Pressure is full at about t = 0.36 and is down to Touch from about 0.82 on.
                var p = path(t) + Across(path, t) * side * Width / 2 * (Touch + (1 - Touch) * MathF.Sin(MathF.PI * Math.Min(1, t * 1.1f + 0.1f)));
                if (down) line.LineTo(p.X, p.Y);
                else line.MoveTo(p.X, p.Y);
                // After a gap the next point starts a new piece of line instead of bridging it.
                down = true;
            }
            canvas.DrawPath(line, paint);
        }
    }

    public void Line(SKCanvas canvas, float x0, float y0, float x1, float y1) => Draw(canvas, t => Vector2.Lerp(new(x0, y0), new(x1, y1), t));

    /// <param name="start">Radians, clockwise from the right.</param>
    public void Circle(SKCanvas canvas, Vector2 middle, float radius, float start, float sweep) => Draw(canvas, t =>
    {
        var (sin, cos) = MathF.SinCos(start + sweep * t);
        return middle + new Vector2(cos, sin) * radius;
    });

    static Vector2 Across(Func<float, Vector2> path, float t)
    {
        var way = path(Math.Min(1, t + 0.01f)) - path(Math.Max(0, t - 0.01f));
        // Where the path stands still there is no direction, and normalizing zero would give NaN.
        return way == default ? Vector2.UnitY : Vector2.Normalize(new Vector2(-way.Y, way.X));
    }
}
