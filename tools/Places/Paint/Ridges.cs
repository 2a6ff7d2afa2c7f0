using System.IO;
using static Looks.Noise;

namespace Places.Paint;

/// <summary>
/// Four ridges of mountains, far to near, as strength of ink. Three stand in the colours of the upper half, the nearest in
/// the lower half. The least value above 0 says "here is mountain", which hides what is behind.
/// </summary>
static class Ridges
{
    const int Width = 2048, Height = 512;

    sealed record Ridge(int Number, float Foot, float Tall, float Towers, float Ink, float Fall);

    static readonly Ridge[] all = [new(0, .47f, .40f, 13, .62f, .15f), new(1, .58f, .50f, 9, .80f, .17f), new(2, .70f, .52f, 7, .95f, .18f), new(3, .84f, .44f, 5, 1, .16f)];

    /// <summary>Far to near, for <see cref="Save"/> and <see cref="At"/>.</summary>
    public static float[][] Draw() => [.. all.AsParallel().AsOrdered().Select(Draw)];

    /// <summary>Strength of ink; x goes round, y from 0 above to 1.</summary>
    public static float At(float[] inks, float x, float y)
    {
        float across = (x - Floor(x)) * Width, down = Math.Clamp(y, 0, 1) * (Height - 1);
        int x0 = (int)across % Width, x1 = (x0 + 1) % Width, y0 = (int)down, y1 = Math.Min(y0 + 1, Height - 1);
        float u = across - (int)across, v = down - y0;
        return Mix(Mix(inks[y0 * Width + x0], inks[y0 * Width + x1], u), Mix(inks[y1 * Width + x0], inks[y1 * Width + x1], u), v);
    }

    public static void Save(string folder, float[][] inks)
    {
        using var sheet = new Sheet(Width, Height * 2, (x, y) => y < Height
            ? V(inks[0][y * Width + x], inks[1][y * Width + x], inks[2][y * Width + x])
            : V(inks[3][(y - Height) * Width + x], 0, 0));
        sheet.Save(Path.Combine(folder, "Ridges.png"));
    }

    static float[] Draw(Ridge r)
    {
        var to = new float[Width * Height];
        var period = (int)r.Towers;
        for (var x = 0; x < Width; x++)
        {
            var (crest, slope) = Crest(r, x);
            var u = x / (float)Width * r.Towers;
            for (var y = Math.Max(0, (int)((crest - .003f) * Height)); y < Height; y++)
            {
                float v = y / (float)Height, deep = v - crest, edge = Math.Clamp((deep + .003f) / .005f, 0, 1);
                deep = Math.Max(deep, 0);
                float strokes = Smooth(.34f, .66f, Layers(u * 30 + deep * 22 * slope, v * 9 + slope, 4, 70 + r.Number, period * 30)), patches = Smooth(.3f, .7f, Layers(u * 4, v * 8, 3, 80 + r.Number, period * 4));
                // The side away from the light takes more ink.
                var side = .72f + .42f * Smooth(-.6f, .8f, slope);
                var ink = r.Ink * (.46f * Exp(-deep / r.Fall) + .42f * Exp(-deep / .05f) * strokes) * (.45f + .75f * strokes) * (.55f + .65f * patches) * side;
                ink = (ink + .26f * r.Ink * Exp(-deep / .005f)) * Smooth(.36f + .04f * r.Number, .02f, deep);
                to[y * Width + x] = (.06f + .94f * Math.Clamp(ink, 0, 1)) * edge;
            }
        }
        return to;
    }

    // Towers of rock: steep sides, broken tops, tall ones rare.
    static (float Crest, float Slope) Crest(Ridge r, int x)
    {
        var period = (int)r.Towers;
        float u = x / (float)Width * r.Towers, height = 0, slope = 0, weights = 0, range = .35f + .9f * Layers(x / (float)Width * 4, r.Number * 7.3f, 2, 11, 4);
        for (var i = 0; i < 6; i++)
        {
            int cell = (int)Floor(u) + i / 2 - 1, same = (cell % period + period) % period, seed = r.Number * 2 + i % 2;
            float middle = cell + .15f + .7f * Chance(same, seed, 7), tall = (.16f + .9f * Pow(Chance(same, seed, 8), 1.25f)) * range, wide = .13f + .26f * Chance(same, seed, 9);
            float q = (u - middle + (Layers(u * 6, same, 3, 3, period * 6) - .5f) * .16f) / wide, e = tall * Exp(-Pow(Abs(q) * (q < 0 ? 1 : .78f), 2.1f));
            var weight = Pow(e + .02f, 6);
            weights += weight;
            slope += weight * Math.Clamp(q, -1.2f, 1.2f);
            height = Math.Max(height, e) + .15f * Math.Min(height, e);
        }
        // Crags: noise folded at its middle has sharp tips and round gaps.
        var crags = 1 - Abs(Layers(u * 4, r.Number * 9.7f, 3, 40 + r.Number, period * 4) * 2 - 1) * 2.4f;
        height += (crags - .5f) * .12f + (Layers(u * 26, r.Number * 3.3f, 3, 60 + r.Number, period * 26) - .5f) * .045f;
        return (r.Foot - height * r.Tall, slope / weights);
    }
}
