/*
 * Paints the ground of the town as one square texture. The callback handed to Sheet colours a
 * pixel by its distance from the paths, the middle and the pond; the joints of the paving and the
 * cracks follow as a second layer, and then the file is written. Way and the wash measure in units
 * from the middle, while At turns such places into pixels for the brush.
 */
using System.IO;
using Places.Things;
using static Looks.Noise;

namespace Places.Paint;

/// <summary>Trodden paths between gate, houses and pond, and a paved middle. 32 units wide.</summary>
static class TownGround
{
    const int Size = 2048;
    const float Unit = Size / 32f;

    static readonly Vector2[][] paths =
    [
        [new(0, -15), new(.2f, -8), new(0, -2)], [new(0, 2), new(-.6f, 8), new(.4f, 15)], [new(-2, -1), new(-6, -1.4f), new(-9, .4f)], [new(2, -1), new(6, -.4f), new(9.4f, -.3f)],
        [new(-1.5f, -3), new(-4.5f, -4.2f), new(-7, -5)], [new(1.5f, -3), new(4.5f, -4.6f), new(6.8f, -5.4f)], [new(1.5f, 2), new(3, 3.4f), new(3.2f, 5)],
    ];

    public static void Save(string folder)
    {
        Vector3 moss = Rgb("B9B795"), trodden = Rgb("EDE4CF");
        using var sheet = new Sheet(Size, Size, (x, y) =>
        {
            // A unit is 64 pixels: pixel 0 lies at -16 and pixel 1024 at 0.
            Vector2 p = new(x / Unit - 16, y / Unit - 16);
            float wave = Layers(p.X * .9f + 40, p.Y * .9f + 40, 3, 7) - .5f, way = Way(p) + wave * 1.1f, square = p.Length() + wave;
            // The lesser of the two distances counts, so moss keeps clear of the paths and of the
            // paved middle, whose outermost ring lies at 3.9.
            var c = Mix(Earth.At(p.X * .8f, p.Y * .8f), moss, .55f * Smooth(.5f, 3.4f, Math.Min(way, square - 4.2f)) * Smooth(.32f, .6f, Layers(p.X * .5f + 9, p.Y * .5f, 4, 15)));
            c = Mix(c, trodden, .6f * Smooth(.95f, .4f, way));
            // A wet border round the pond.
            var shore = ((p - Town.Pond) / (Town.PondSize + new Vector2(.55f))).Length() + wave * .3f;
            return c * (1 - .22f * Smooth(1.25f, .95f, shore));
        });
        float[] rings = [1.3f, 2.6f, 3.9f];
        for (var k = 0; k < rings.Length; k++)
        {
            var slabs = 7 + 6 * k;
            for (var i = 0; i < slabs; i++)
            {
                // The rings hold 7, 13 and 19 slabs. A joint between slabs starts .06 outside the
                // ring before, or .15 from the middle where there is none.
                float angle = (i + .4f * Chance(i, k)) * Circle / slabs, next = angle + Circle / slabs * .95f, r = rings[k], inner = k == 0 ? .15f : rings[k - 1] + .06f;
                sheet.Stroke(t => At(r + (Soft(t * 3 + angle * 9, r, 5) - .5f) * .1f, Mix(angle, next, t)), 5, .14f + .08f * Chance(i, k, 4), i * 31 + k);
                sheet.Stroke(t => At(Mix(inner, r - .05f, t), angle + (Soft(t * 2, i, 3) - .5f) * .05f), 4, .10f + .08f * Chance(i, k, 5), i * 17 + k, bristles: 4);
            }
        }
        Earth.Cracks(sheet, Size, 8, Unit);
        sheet.Save(Path.Combine(folder, "Ground.webp"));
    }

    static float Way(Vector2 p)
    {
        float nearest = 99;
        foreach (var path in paths)
        {
            for (var i = 0; i + 1 < path.Length; i++)
            {
                var line = path[i + 1] - path[i];
                // Clamping keeps the nearest point between the two ends of the line. Neighbouring
                // points of a path must differ, or this divides by 0.
                var t = Math.Clamp(Vector2.Dot(p - path[i], line) / line.LengthSquared(), 0, 1);
                nearest = Math.Min(nearest, Vector2.Distance(p, path[i] + line * t));
            }
        }
        return nearest;
    }

    static Vector2 At(float radius, float angle) => new(Size / 2 + Cos(angle) * radius * Unit, Size / 2 + Sin(angle) * radius * Unit);
}
