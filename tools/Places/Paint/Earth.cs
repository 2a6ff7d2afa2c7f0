/*
 * Gives the ground painters their base colour and scattered details. At works in units and depends
 * on the place alone; Cracks draws strokes and dots in pixels over a coloured sheet, with unit as
 * the pixels in one unit.
 */
using static Looks.Noise;

namespace Places.Paint;

/// <summary>Washes of earth, and what lies about on it.</summary>
static class Earth
{
    static readonly Vector3 pale = Rgb("E9DFC9"), middle = Rgb("D6C9AD"), dark = Rgb("BDB097");

    /// <summary>In units from the middle.</summary>
    public static Vector3 At(float x, float y)
    {
        float n = Layers((x + 10) * .35f, (y + 10) * .35f, 5, 3), patches = Layers((x + 10) * 1.3f + 9, (y + 10) * 1.3f, 4, 12), out_ = new Vector2(x, y).Length(), tide = (n - .52f) / .012f;
        // Shifts the noise by -.14 in the middle and +.21 from 10 units on, so the ground darkens
        // outwards.
        var c = Mix(pale, middle, Smooth(.30f, .75f, n + (Math.Min(out_, 10) - 4) * .035f));
        // Where a wash dried it leaves a line.
        return Mix(c, dark, Smooth(.55f, .80f, patches) * .45f) * (1 - .05f * Exp(-tide * tide));
    }

    /// <summary>Few cracks, pebbles and dots of moss away from the middle.</summary>
    public static void Cracks(Sheet sheet, int size, int count, float unit)
    {
        // The fixed seed repeats the layout. Cracks and dots draw from it in turn, so another
        // count of cracks moves the dots too.
        var random = new Random(4);
        Vector2 Somewhere(float least, float most)
        {
            // The root pushes points outwards, where a ring has more room.
            float angle = random.NextSingle() * Circle, r = (least + Sqrt(random.NextSingle()) * (most - least)) * unit;
            return new(size / 2 + Cos(angle) * r, size / 2 + Sin(angle) * r);
        }
        var edge = size / unit / 2 - 1;
        for (var i = 0; i < count; i++)
        {
            var start = Somewhere(2, edge - 1);
            float way = random.NextSingle() * Circle, length = unit * (.6f + random.NextSingle() * 1.1f);
            var seed = i;
            sheet.Stroke(t => start + new Vector2(Cos(way), Sin(way)) * length * t + new Vector2(Soft(t * 6, seed, 4) - .5f, Soft(t * 6, seed, 5) - .5f) * unit * .45f, 3.5f, .15f, i + 99, bristles: 3, press: .3f);
        }
        for (var i = 0; i < count * 130; i++)
        {
            var at = Somewhere(3.2f, edge);
            // The noise lets dots through in patches; a count of 7 means 910 tries.
            if (Soft(at.X / unit * 1.3f, at.Y / unit * 1.3f, 6) > .62f) sheet.Dot(at, 1.5f + random.NextSingle() * 4, 26 + random.Next(50));
        }
    }
}
