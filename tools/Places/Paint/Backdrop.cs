/*
 * Computes a stage's background pixel by pixel as a stack of mixes: paper, glow, sun, three ridges
 * from far to near, then mist that ends in bare paper. The order matters, as later mixes cover
 * earlier ones. ridges takes the result of Ridges.Draw and uses its first three arrays.
 */
using System.IO;
using static Looks.Noise;

namespace Places.Paint;

/// <summary>What stands behind heroes on a stage: a pale sun and far ridges, and below them bare paper.</summary>
static class Backdrop
{
    const int Width = 1600, Height = 900;
    // Of the picture: where the mist has swallowed the mountains.
    const float Horizon = .46f;

    static readonly Vector3 high = V(.955f, .930f, .868f), low = V(.945f, .913f, .842f), sun = V(.995f, .975f, .925f), wash = V(.62f, .64f, .63f);
    static readonly Vector3[] inks = [V(.52f, .57f, .60f), V(.42f, .47f, .50f), V(.33f, .37f, .39f)];

    public static void Save(string folder, float[][] ridges)
    {
        using var sheet = new Sheet(Width, Height, (x, y) => At(x / (float)Width, y / (float)Height, ridges));
        sheet.Save(Path.Combine(folder, "Backdrop.webp"));
    }

    static Vector3 At(float x, float y, float[][] ridges)
    {
        var c = Mix(high, low, Smooth(0, .4f, y));
        // Measured in picture heights, which keeps the sun round, with a radius of about .086 or
        // 77 pixels.
        float far = new Vector2((x - .69f) * Width / Height, y - .17f).Length(), soft = Layers(x * 5, y * 4, 3, 5) - .5f;
        c = Mix(c, wash, Smooth(.46f, .08f, far + soft * .22f) * .42f);
        c = Mix(c, sun, Smooth(.0875f, .0845f, far + soft * .004f));
        for (var i = 0; i < inks.Length; i++)
        {
            var v = y / Horizon * .92f + .02f;
            if (v >= 1) continue;
            var ink = Ridges.At(ridges[i], x * .62f + .21f + i * .17f, v);
            var mist = Smooth(1, .55f, v);
            // First lightens what lies behind, as ink from .06 up means mountain. The next step
            // takes that .06 off: .53 counts as half.
            c = Mix(c, high, Smooth(.012f, .05f, ink) * .7f * mist);
            c = Mix(c, inks[i], Math.Max(0, ink - .06f) / .94f * .8f * mist);
        }
        return Mix(c, low, Smooth(Horizon * .62f, Horizon, y + soft * .06f));
    }
}
