/*
 * Builds a picture in memory and writes it to disk. The constructor asks a callback for the colour
 * of each pixel, then lays a canvas over the same bitmap, so Stroke and Dot put ink on top of that
 * wash in the order of the calls. Save encodes what has been drawn up to then. Dispose ends both
 * canvas and bitmap, so drawing and saving must come before it.
 */
using System.IO;
using SkiaSharp;

namespace Places.Paint;

/// <summary>A picture that is first washed point by point, then drawn on with a brush.</summary>
sealed class Sheet : IDisposable
{
    static readonly SKColor ink = new(52, 46, 42);

    readonly SKBitmap picture;
    readonly SKCanvas canvas;

    public Sheet(int width, int height, Func<int, int, Vector3> wash)
    {
        picture = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var points = new byte[width * height * 4];
        // Rows run in parallel, so wash is called from several threads at once and must not change
        // shared state. A row writes its own stretch of points, which needs no lock.
        System.Threading.Tasks.Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++)
            {
                var c = Vector3.Clamp(wash(x, y), Vector3.Zero, Vector3.One) * 255;
                var i = (y * width + x) * 4;
                (points[i], points[i + 1], points[i + 2], points[i + 3]) = ((byte)c.X, (byte)c.Y, (byte)c.Z, 255);
            }
        });
        System.Runtime.InteropServices.Marshal.Copy(points, 0, picture.GetPixels(), points.Length);
        canvas = new(picture);
    }

    /// <summary>A brush is a row of bristles, and each of them runs dry at its own time.</summary>
    /// <param name="path">From 0 to 1, in points of the picture.</param>
    /// <param name="dry">Share of its way that the driest bristle leaves out.</param>
    /// <param name="press">Width at the ends, as a share.</param>
    public void Stroke(Func<float, Vector2> path, float width, float strength, int seed, float dry = .5f, int bristles = 6, float press = .6f)
    {
        const int steps = 40;
        var random = new Random(seed);
        using SKPaint paint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        for (var b = 0; b < bristles; b++)
        {
            // With 6 bristles, place runs from -5/6 to 5/6 before the jitter, 0 being the middle
            // of the brush; the further out, the more of its life a bristle can lose. The order of
            // the Next calls is part of the picture: one more in between changes what follows for
            // the same seed.
            float place = (b + .5f) / bristles * 2 - 1 + (Next() - .5f) * .15f, life = 1 - dry * Pow(Next(), 1.2f) * (.4f + .6f * Abs(place)), start = Next() * .03f;
            paint.Color = ink.WithAlpha((byte)(strength * (.45f + .55f * Next()) * 255));
            paint.StrokeWidth = width / bristles * 2.1f * (.6f + .8f * Next());
            using var line = new SKPath();
            var touches = false;
            for (var i = 0; i <= steps; i++)
            {
                var t = i / (float)steps;
                // Past .35 the bar for the noise sinks, with dry at .5 from about .95 to .705 at
                // the end, so gaps become likelier along the way.
                var leaves = t < start || t > life || t > .35f && Looks.Noise.Soft(t * 14, b * .7f, seed) > 1.08f - t * dry * .75f;
                var way = path(Math.Min(1, t + .01f)) - path(Math.Max(0, t - .01f));
                // The sine is 1 near t = .37 and 0 from about t = .8 on, where press alone sets
                // the width. The path must move around each t, since a standstill has no direction
                // to normalize.
                var at = path(t) + Vector2.Normalize(new(-way.Y, way.X)) * place * width / 2 * (press + (1 - press) * Sin(PI * Math.Min(1, t * 1.15f + .08f)));
                if (!leaves && touches) line.LineTo(at.X, at.Y);
                else if (!leaves) line.MoveTo(at.X, at.Y);
                touches = !leaves;
            }
            canvas.DrawPath(line, paint);
        }
        float Next() => random.NextSingle();
    }

    /// <summary>
    /// Unlike in Stroke, strength is the alpha itself, from 0 to 255. The oval takes radii, so size
    /// is half its height.
    /// </summary>
    public void Dot(Vector2 at, float size, int strength)
    {
        using SKPaint paint = new() { IsAntialias = true, Color = ink.WithAlpha((byte)strength) };
        canvas.DrawOval(at.X, at.Y, size * 1.4f, size, paint);
    }

    public void Save(string path)
    {
        canvas.Flush();
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var data = picture.Encode(path.EndsWith(".png", StringComparison.Ordinal) ? SKEncodedImageFormat.Png : SKEncodedImageFormat.Webp, 88);
        File.WriteAllBytes(path, data.ToArray());
        Console.WriteLine($"{path}: {picture.Width} x {picture.Height}, {data.Size / 1024} kB");
    }

    public void Dispose()
    {
        canvas.Dispose();
        picture.Dispose();
    }
}
