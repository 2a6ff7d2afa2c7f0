/*
 * Paints the arena's ground and saves it as Ground.webp. Earth.At colours the sheet; then come
 * broken rings with the joints between them, the middle circle and the cracks. BankGround uses the
 * same file name, so the two need different folders.
 */
using System.IO;
using static Looks.Noise;

namespace Places.Paint;

/// <summary>The round terrace: broken rings of flagstones and one great brush circle in the middle. 20 units wide.</summary>
static class ArenaGround
{
    const int Size = 2048;
    const float Unit = Size / 20f;

    /// <summary>
    /// Slabs counts the joints between a ring and the one inside it. The first has to stay 0, since
    /// it has no rings[k - 1].
    /// </summary>
    static readonly (float Radius, int Slabs)[] rings = [(1.55f, 0), (3.1f, 9), (4.7f, 14), (6.3f, 19)];

    public static void Save(string folder)
    {
        using var sheet = new Sheet(Size, Size, static (x, y) => Earth.At(x / Unit - 10, y / Unit - 10));
        for (var k = 0; k < rings.Length; k++)
        {
            var r = rings[k].Radius;
            var parts = 7 + k * 3;
            for (var i = 0; i < parts; i++)
            {
                float from = i * Circle / parts + Chance(i, k, 2) * .2f, to = from + Circle / parts * (.86f + .12f * Chance(i, k, 3));
                int row = k, stone = i;
                sheet.Stroke(t => At(r + (Soft(t * 3 + stone * 5, row, 5) - .5f) * .09f, Mix(from, to, t)), 6, .08f + .07f * Chance(i, k, 4), i * 31 + k * 7);
            }
            for (var i = 0; i < rings[k].Slabs; i++)
            {
                // Odd rings shift by half a slab, which staggers the joints: with 9 slabs that is
                // 20 degrees.
                float angle = (i + .5f * (k & 1) + (Chance(i, k, 8) - .5f) * .25f) * Circle / rings[k].Slabs, inner = rings[k - 1].Radius + .05f;
                int row = k, stone = i;
                sheet.Stroke(t => At(Mix(inner, r - .05f, t), angle + (Soft(t * 2, stone, row) - .5f) * .05f), 4.5f, .05f + .06f * Chance(i, k, 9), i * 13 + k, bristles: 4);
            }
        }
        // Covers 95% of a turn and leaves an opening of 18 degrees.
        sheet.Stroke(static t => At(1.05f + .03f * Sin(t * 5), -1.9f + t * Circle * .95f), 46, .26f, 5, .8f, 46, .72f);
        Earth.Cracks(sheet, Size, 7, Unit);
        sheet.Save(Path.Combine(folder, "Ground.webp"));
    }

    static Vector2 At(float radius, float angle) => new(Size / 2 + Cos(angle) * radius * Unit, Size / 2 + Sin(angle) * radius * Unit);
}
