/*
 * Builds cloth, shop signs, drying frames and paper lanterns into the Shape of a Breeze, and ties
 * what moves to bones. Cloth makes a chain of three bones, each the parent of the next, and skins
 * its rings to them. Sign and DyeFrame set wood on bone 0 around such cloths, and Sign fixes its
 * mark to the chain that Cloth returns. PaperLantern gets by with a single bone.
 */
using Figures.Shapes;

namespace Places.Things;

/// <summary>Cloth and lanterns in the wind.</summary>
static class Hangings
{
    static readonly Vector3 wood = Rgb("5A463A"), ink = Rgb("2B2723");

    /// <summary>Hangs by its upper edge, which lies along the given direction.</summary>
    public static int[] Cloth(this Breeze b, Vector3 top, Vector3 along, float width, float length, Vector3 color, Vector3 hem, float wild, float phase)
    {
        const int rows = 8;
        along = Unit(along);
        var chain = new int[4];
        // chain[0] stays 0, the parent of the first bone; the others sit at 0, 1/3 and 2/3 of the
        // length. The phase falls by 1.1 per bone, so the parts swing out of step.
        for (var i = 1; i < chain.Length; i++) chain[i] = b.Bone(chain[i - 1], top - V(0, length * (i - 1) / 3, 0), along, wild * (i == 1 ? .8f : 1.2f), 3, phase - i * 1.1f);
        var through = Cross(along, Vector3.UnitY) * .012f;
        Ring[] rings = [.. Enumerable.Range(0, rows + 1).Select(i =>
        {
            // The cap keeps the last ring on the third bone: t = 1 would give 3, hence index 4,
            // past the end of chain. Ring 4 has at = 1.5 and takes chain[2], mixed towards
            // chain[3].
            float t = i / (float)rows, at = Math.Min(t * 3, 2.99f);
            var bone = (int)at + 1;
            return new Ring(top - V(0, length * t, 0), along * width / 2, through, i is 0 or 1 or rows ? hem : color, Skin.Mix(chain[bone], chain[Math.Min(bone + 1, 3)], Smooth(.55f, 1.45f, at - (int)at)));
        })];
        b.Shape.Part(.8f).Loft(rings, 6, color: static (a, t, c) => c * (1 - .1f * t * (1 + Cos(a * 4))));
        return chain;
    }

    /// <summary>A pole with a sign of cloth, as shops have it.</summary>
    public static void Sign(this Breeze b, Vector3 at, float tall, Vector3 along, Vector3 color, float phase)
    {
        along = Unit(along);
        Vector3 top = at + V(0, tall, 0), middle = top + along * .42f - V(0, .12f, 0);
        b.Shape.Part().Tube([at, top + V(0, .15f, 0)], [.045f, .035f], wood, [0], sides: 6, rings: 3);
        b.Shape.Part().Tube([top - along * .1f - V(0, .1f, 0), top + along * .8f - V(0, .1f, 0)], [.022f, .02f], wood, [0], sides: 5, rings: 2);
        var chain = b.Cloth(middle, along, .6f, 1.7f, Rgb("E9DFC8"), color, 7, phase);
        // A gourd and its mark: here one drinks.
        foreach (var side in (int[])[-1, 1])
        {
            // Half the cloth's thickness puts the mark on either face. Its blobs sit .68 and .9
            // below the edge of a cloth 1.7 long, in the middle third, which chain[2] carries.
            Vector3 out_ = Cross(along, Vector3.UnitY) * .012f * side, heart = middle - V(0, .8f, 0) + out_;
            var turn = Facing(Vector3.UnitY, Cross(along, Vector3.UnitY));
            b.Shape.Flat().Blob(heart - V(0, .1f, 0), V(.16f, .17f, .006f), color, chain[2], turn, around: 10, down: 3);
            b.Shape.Flat().Blob(heart + V(0, .12f, 0), V(.09f, .1f, .006f), color, chain[2], turn, around: 8, down: 3);
            b.Shape.Flat().Tube([heart + V(0, .2f, 0), heart + V(0, .28f, 0) + along * .05f], [.014f, .01f], ink, [chain[2]], sides: 4, rings: 3);
        }
    }

    /// <summary>Dyed cloths that dry on a high frame.</summary>
    public static void DyeFrame(this Breeze b, Vector3 from, Vector3 to, float tall, params ReadOnlySpan<Vector3> colors)
    {
        var up = V(0, tall, 0);
        foreach (var foot in (Vector3[])[from, to]) b.Shape.Part().Tube([foot, foot + up + V(0, .14f, 0)], [.06f, .045f], wood, [0], sides: 6, rings: 3);
        b.Shape.Part().Tube([from + up, to + up], [.035f, .035f], wood, [0], sides: 6, rings: 3);
        // Each cloth fills .8 of this share, which leaves gaps. With no colors the share is
        // infinite, but the loop then doesn't run.
        var wide = (to - from).Length() / colors.Length;
        for (var i = 0; i < colors.Length; i++)
            b.Cloth(Mix(from, to, (i + .5f) / colors.Length) + up - V(0, .03f, 0), to - from, wide * .8f, tall * (.72f + .12f * (i % 3)), colors[i], colors[i] * .82f, 5, i * .8f);
    }

    public static void PaperLantern(this Breeze b, Vector3 hook, float size, float phase)
    {
        var bone = b.Bone(0, hook, V(.4f, 0, 1), 6, 3, phase);
        // The lantern hangs on one bone at the hook and swings as a whole. The body's top is .23
        // below the hook and the cord ends at .24, just inside it, at any size.
        Vector3 red = Rgb("C24630"), middle = hook - V(0, .42f, 0) * size;
        b.Shape.Part(.5f).Tube([hook, hook - V(0, .24f, 0) * size], [.008f, .008f], ink, [bone], sides: 4, rings: 2);
        b.Shape.Part().Blob(middle, V(.2f, .19f, .2f) * size, red, bone, null, static d => 1 + .03f * Cos(Atan2(d.Z, d.X) * 7), 14, 6);
        foreach (var y in (float[])[.18f, -.18f]) b.Shape.Part(.6f).Blob(middle + V(0, y, 0) * size, V(.09f, .025f, .09f) * size, Rgb("D0A24A"), bone, around: 8, down: 3);
        b.Shape.Part(.4f).Tube([middle - V(0, .2f, 0) * size, middle - V(0, .42f, 0) * size], [.012f * size, .03f * size], Rgb("D0A24A"), [bone], sides: 5, rings: 3, round: false);
    }
}
