/*
 * Adds the head to the Shape it is given, with points counted from the middle of the resting
 * skull. What belongs to the lower jaw is weighted to Jaw and most of the rest to Head, so turning
 * the one bone opens the mouth. Paired parts are built in a loop over s, -1 for the right and 1
 * for the left, which mirrors x. Crown adds the parts of a spirit through Lock, whose cheek flames
 * and beard also lean on strand bones.
 */
using Figures.Shapes;
using static Figures.Beasts.BeastRig;

namespace Figures.Beasts;

/// <summary>Skull, jaw, ears and whatever grows on them.</summary>
sealed class BeastHead(Shape shape, BeastRig rig, BeastLook k)
{
    /// <summary>
    /// The teeth move by .4 of what the snout changes: a snout of 1.15 gives a mouth of 1.06, one
    /// of .85 gives .94.
    /// </summary>
    readonly float snout = k.Snout, mouth = .6f + .4f * k.Snout;

    public void Build()
    {
        // The tip lies at .16 + .14 * snout, so .321 for 1.15. The paint darkens only the upper
        // side, and less towards the back of the skull.
        shape.Part().Tube([S(0, .015f, -.08f), S(0, .025f, .04f), S(0, -.002f, .15f), S(0, -.016f, .16f + .14f * snout)], [.108f, .116f, .07f, .048f * (k.Tusks ? 1.4f : 1)], k.Coat, [Head],
            Vector3.UnitX, .86f, 11, 12, paint: (a, t, c) => Mix(c, k.Mane, .5f * Smooth(.1f, .9f, Sin(a)) * Smooth(.2f, .8f, t)));
        // Tongue and lower teeth are placed from this point too, so moving it moves them along.
        var jaw = S(0, -.045f, .05f);
        shape.Part().Tube([jaw, jaw + V(0, -.012f, .1f), jaw + V(0, 0, .1f + .12f * snout)], [.058f, .044f, .022f], k.Belly * .8f, [Jaw], Vector3.UnitX, .5f, 8, 7);
        shape.Pressure = 0;
        // The open mouth is red, and so is the tongue.
        shape.Tube([jaw + V(0, .014f, .03f), jaw + V(0, .012f, .12f), jaw + V(0, .012f, .08f + .11f * snout)], [.04f, .03f, .014f], Rgb("8A3327"), [Jaw], Vector3.UnitX, .3f, 7, 6);
        // The nose must stay just ahead of the snout's tip: at a snout of 1.15 it sits at about
        // .335 against .321.
        shape.Part(.4f).Blob(S(0, .015f, .3f * (.5f + .5f * snout) + .012f), V(.027f, .021f, .018f) * (k.Tusks ? 1.35f : 1), k.Tusks ? Rgb("5A3F34") : Rgb("171515"), Head, around: 7, down: 5);
        foreach (var s in (int[])[-1, 1])
        {
            shape.Flat(Stuff.Glow).Blob(S(s * .068f, .046f, .112f), V(.02f, .013f, .027f), k.Eye, Head, Turn(s * 30, 0, s * 25), around: 7, down: 5);
            // A heavy brow makes the look.
            shape.Flat().Tube([S(s * .03f, .066f, .14f), S(s * .066f, .075f, .115f), S(s * .1f, .07f, .06f)], [.008f, .015f, .006f], k.Mane, [Head], sides: 6, rings: 6);
            var ear = s < 0 ? EarR : EarL;
            // The root is shared by skull and ear bone, so the ear can turn without tearing off.
            shape.Part(.8f).Tube([S(s * .062f, .08f, -.02f), S(s * .085f, .17f, -.05f), S(s * .095f, .265f, -.09f)], [.045f, .04f, .003f], k.Mane, [Skin.Mix(Head, ear, .5f), ear, ear], V(1, 0, s * .3f), .45f, 7, 7, round: false);
            // The upper fang belongs to Head and the lower one to Jaw, so they part as the mouth
            // opens.
            shape.Part(.3f).Tube([S(s * .034f, -.04f, .24f * mouth), S(s * .035f, -.098f, .25f * mouth)], [.013f, .001f], Rgb("F1EADA"), [Head], sides: 5, rings: 3, round: false);
            shape.Tube([jaw + V(s * .024f, .004f, .17f * mouth), jaw + V(s * .026f, .05f, .175f * mouth)], [.009f, .001f], Rgb("F1EADA"), [Jaw], sides: 5, rings: 3, round: false);
            if (k.Tusks) shape.Part().Tube([S(s * .05f, -.045f, .17f), S(s * .095f, -.02f, .21f), S(s * .115f, .04f, .23f), S(s * .105f, .12f, .21f)], [.021f, .021f, .015f, .002f], Rgb("E9E0CC"), [Jaw], sides: 7, rings: 8, round: false);
            if (k.Spirit) Crown(s);
        }
    }

    // Branched antlers, flaming cheeks and brows, whiskers, a beard.
    void Crown(int s)
    {
        var horn = Rgb("8C5E1E");
        // Stretches the antlers away from the skull but keeps their foot at y = .1: a height of
        // .62 becomes .1 + .52 * 1.3 = .776.
        Vector3 A(float x, float y, float z) => S(s * x * 1.2f, .1f + (y - .1f) * 1.3f, z * 1.3f);
        shape.Part().Tube([A(.045f, .1f, 0), A(.1f, .25f, -.03f), A(.17f, .38f, -.12f), A(.16f, .53f, -.2f), A(.1f, .62f, -.22f)], [.044f, .038f, .033f, .022f, .002f], horn, [Head], sides: 7, rings: 13, round: false);
        // Both branches start at a point of the main stem, its second and its third; move them
        // with it.
        shape.Tube([A(.1f, .25f, -.03f), A(.15f, .33f, .06f), A(.15f, .43f, .09f)], [.03f, .023f, .002f], horn, [Head], sides: 6, rings: 7, round: false);
        shape.Tube([A(.17f, .38f, -.12f), A(.26f, .44f, -.16f), A(.3f, .54f, -.18f)], [.027f, .02f, .002f], horn, [Head], sides: 6, rings: 7, round: false);
        for (var i = 0; i < 4; i++)
        {
            // From i = 0 to 3 the roots step down the cheek and the rise goes from .35 to -.61,
            // which spreads the flames into a fan.
            Vector3 from = S(s * .085f, .03f - i * .04f, -.03f), way = Unit(V(s * .7f, .35f - i * .32f, -.9f));
            Lock(.04f, [Head, Skin.Mix(Head, ManeNeck, .6f)], from, from + way * .12f, from + way * .22f + V(0, .03f, 0), from + way * .34f + V(0, .08f, 0));
        }
        Lock(.03f, [Head], S(s * .03f, .085f, .15f), S(s * .085f, .115f, .07f), S(s * .14f, .15f, -.03f));
        var chin = S(s * .02f, -.065f, .16f);
        // The beard hangs from the jaw, so it drops with it, and its tip swings with the strand.
        Lock(.034f, [Jaw, Beard, Beard + 1], chin, chin + V(s * .01f, -.12f, -.04f), chin + V(s * .02f, -.24f, -.1f));
        shape.Part().Tube([S(s * .04f, -.02f, .28f), S(s * .15f, -.05f, .3f), S(s * .26f, .02f, .2f), S(s * .36f, .1f, .12f)], [.01f, .008f, .006f, .001f], k.Mane, [Head], sides: 5, rings: 12, round: false);
    }

    /// <summary>
    /// The four widths serve locks of three points as well as of four.
    /// </summary>
    void Lock(float width, ReadOnlySpan<Skin> skins, params ReadOnlySpan<Vector3> points) =>
        shape.Part().Tube(points, [width * .8f, width, width * .8f, .004f], k.Mane, skins, flat: .5f, sides: 7, rings: 11, pressureEnd: .4f);

    Vector3 S(float x, float y, float z) => rig.Skull(x, y, z);
}
