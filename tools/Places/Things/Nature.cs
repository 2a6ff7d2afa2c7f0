/*
 * Adds rocks, grass, reeds and a flat pine to a Shape, all on bone 0. Stems and wood are tubes,
 * while rocks and needles are blobs whose radius a function bends. Rock and Pine note the vertex
 * count before a blob and recolor from there to the end of the list, so nothing else may be added
 * in between. The seed feeds Chance and Solid, which vary the sizes, places and colors.
 */
using Figures.Shapes;
using static Looks.Noise;

namespace Places.Things;

/// <summary>Rocks, pines and grass.</summary>
static class Nature
{
    static readonly Vector3 bark = Rgb("5B5048");

    public static void Rock(this Shape s, Vector3 at, Vector3 size, int seed, float turn = 0, int around = 11, int down = 7)
    {
        var first = s.Part(1, Stuff.Rock).Vertices.Count;
        s.Blob(at, size, Rgb("8C857A"), 0, Turn(turn, 0, 0), d =>
        {
            var n = .72f + .55f * Solid(d * 1.9f + V(seed * 3.1f, 5, 9), seed) + .1f * Solid(d * 5 + V(9, seed, 3), seed);
            // Only the upper half swells, by up to a tenth at the top.
            return d.Y < 0 ? n : n * (1 + .1f * d.Y);
        }, around, down, true);
        // Dark below.
        for (var i = first; i < s.Vertices.Count; i++)
        {
            var v = s.Vertices[i];
            // Dividing by size undoes the stretching, so the shade depends on the height relative
            // to the rock, whether it is flat or tall. The noise moves the border up and down to
            // keep it from being a level line.
            var d = (v.Position - at) / size;
            s.Vertices[i] = v with { Color = Mix(Rgb("4B4845"), v.Color, Smooth(-.6f, .75f, d.Y + .3f * (Solid(d * 4 + V(seed, 1, 2), 0) - .5f))) };
        }
    }

    public static void Grass(this Shape s, Vector3 at, float size, int seed, int rings = 5)
    {
        // A Chance of .5 gives 5 + 2 = 7 blades.
        var blades = 5 + (int)(Chance(seed, 1) * 5);
        for (var i = 0; i < blades; i++)
        {
            s.Flat().Pressure = .25f;
            float angle = Chance(i, seed, 2) * Circle, length = size * (.5f + .7f * Chance(i, seed, 3));
            // The added .25 shifts the lean towards +x: it runs from -.3 to .8.
            Vector3 lean = V(Cos(angle) * .55f + .25f, 0, Sin(angle) * .4f), foot = at + V(Chance(i, seed, 4) - .5f, 0, Chance(i, seed, 5) - .5f) * .22f * size;
            s.Tube([foot, foot + V(0, length * .55f, 0) + lean * length * .18f, foot + V(0, length * .92f, 0) + lean * length * .62f], [.014f * size, .017f * size, .001f],
                Mix(Rgb("3E4238"), Rgb("7C7B5E"), Chance(i, seed, 6)), [0], sides: 3, rings: rings, round: false);
        }
    }

    /// <summary>A few tall stalks with drooping heads.</summary>
    public static void Reed(this Shape s, Vector3 at, float size, int seed)
    {
        // Three to five stalks for a seed from 0 up. A negative one gives fewer, as % keeps the
        // sign: -2 leaves one.
        for (var i = 0; i < 3 + seed % 3; i++)
        {
            s.Flat().Pressure = .3f;
            float angle = Chance(i, seed, 2) * Circle, tall = size * (.7f + .5f * Chance(i, seed, 3));
            // The x part of the lean lies between .08 and .48 of the height, so the stalks droop
            // towards +x whatever the angle.
            Vector3 lean = V(.28f + .2f * Cos(angle), 0, .2f * Sin(angle)) * tall, foot = at + V(Chance(i, seed, 4) - .5f, 0, Chance(i, seed, 5) - .5f) * .5f, head = foot + V(0, tall * .86f, 0) + lean * .6f;
            s.Tube([foot, foot + V(0, tall * .5f, 0) + lean * .15f, head], [.018f, .014f, .008f], Mix(Rgb("565A45"), Rgb("8F8A66"), Chance(i, seed, 6)), [0], sides: 3, rings: 5, round: false);
            s.Tube([head, head + V(.05f, .12f, 0) * size + lean * .12f, head + lean * .3f + V(0, .1f, 0)], [.01f, .045f * size, .004f], Mix(Rgb("A08A63"), Rgb("CDBE9C"), Chance(i, seed, 7)), [0], sides: 4, rings: 5, round: false);
        }
    }

    /// <summary>Flat clouds of needles on far-reaching branches.</summary>
    public static void Pine(this Shape s, Vector3 at, float size, float lean, int seed)
    {
        Vector3[] trunk = [at - V(0, .5f, 0) * size, at + V(lean * .15f, .7f, 0) * size, at + V(lean * .55f, 1.4f, .1f) * size, at + V(lean * .5f, 2.1f, 0) * size, at + V(lean, 2.8f, .1f) * size];
        s.Part(1, Stuff.Rock).Tube(trunk, [.17f * size, .13f * size, .10f * size, .07f * size, .03f * size], bark, [0], rings: 18, radius: static (a, t) => 1 + .12f * Sin(a * 3 + t * 20));
        for (var i = 0; i < 9; i++)
        {
            // Branches go left and right by turns, shorter towards the top: before Chance, the
            // reach is 1.25 at i = 0 and .85 at i = 4. The last one sits at the tip and keeps only
            // .2 of its .45, to crown the trunk.
            float t = .42f + .58f * i / 8, side = i == 8 ? .2f : i % 2 == 0 ? 1 : -1, reach = Mix(1.25f, .45f, (t - .42f) / .58f) * size * (.8f + .4f * Chance(i, seed));
            Vector3 from = Along(trunk, t), to = from + V(side * reach, .1f * size, (Chance(i, seed, 2) - .5f) * .9f * size);
            s.Part(1, Stuff.Rock).Tube([from, (from + to) / 2 - V(0, .08f, 0) * size, to], [.05f * size, .035f * size, .02f * size], bark, [0], sides: 6);
            for (var j = 0; j < 3; j++)
            {
                var middle = to + V((j - 1) * .34f * (.7f + .5f * Chance(i, j, seed)), .06f + (j == 1 ? .1f : 0), (Chance(i, j, 4) - .5f) * .3f) * size;
                int first = s.Part().Vertices.Count, wave = i;
                s.Blob(middle, V(.40f, .13f, .32f) * size * (.75f + .4f * Chance(i, j, 7)), default, 0, null, d => d.Y < -.1f ? .55f : 1 + .16f * Sin(Atan2(d.Z, d.X) * 9 + wave), 18, 6);
                // Height is measured against .13 * size and not against the cloud's own random
                // height, so larger clouds get brighter tops.
                for (var v = first; v < s.Vertices.Count; v++)
                    s.Vertices[v] = s.Vertices[v] with { Color = Mix(Rgb("2B322D"), Rgb("66735F"), Smooth(-.2f, .9f, (s.Vertices[v].Position.Y - middle.Y) / (.13f * size))) };
            }
        }
    }

    /// <summary>
    /// Noise in three dimensions from two flat layers of Soft, blended along z. For z = 2.25 these
    /// have the seeds seed + 62 and seed + 93. Floor keeps the fraction in 0 to 1 below zero too:
    /// -.3 lies in layer -1 at .7, where a plain cast would give layer 0 and -.3.
    /// </summary>
    static float Solid(Vector3 p, int seed)
    {
        var low = (int)Floor(p.Z);
        return Mix(Soft(p.X, p.Y, seed + low * 31), Soft(p.X, p.Y, seed + (low + 1) * 31), Smooth(0, 1, p.Z - low));
    }
}
