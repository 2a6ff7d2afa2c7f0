/*
 * Adds the boss's head to a Shape that the caller owns and goes on filling. Build lofts the skull,
 * calls Side once with -1 and once with 1 for what comes in pairs, then adds the lower jaw. Points
 * are given in shares of the head and placed by OnHead, while thicknesses are multiplied by k
 * here; a new part has to keep to both. Skull parts hang on Head and jaw parts on Jaw, so the
 * mouth opens between them, and soft ends blend into mane, whisker or beard bones.
 */
using Figures.Shapes;
using static Figures.Boss.BossRig;

namespace Figures.Boss;

/// <summary>Skull and upper jaw in one loft, a lower jaw of its own, antlers, fins, whiskers, teeth.</summary>
sealed class BossHead(Shape shape)
{
    const float k = HeadSize;

    static readonly Vector3 hide = Rgb("404246"), dark = Rgb("1F2022"), bone = Rgb("E4DAC4"), tooth = Rgb("F3ECDC"), belly = Rgb("B9AE98");

    public void Build()
    {
        Ring R(float z, float y, float rx, float ry) => new(OnHead(0, y, z), V(rx * k, 0, 0), V(0, ry * k, 0), z < -.3f ? Rgb("35373A") : hide, Head);
        // Ten rings from the nape at z -.5 to the nose at 1.04. Towards the front the underside is
        // drawn in to .8 and painted red, which makes it the roof of the mouth; the paint begins
        // at .38, a little before the dent at .42.
        shape.Part().Loft([R(-.5f, .02f, .2f, .2f), R(-.36f, .05f, .33f, .3f), R(-.12f, .08f, .37f, .32f), R(.1f, .09f, .33f, .27f), R(.28f, .06f, .245f, .185f), R(.5f, .035f, .205f, .14f),
                R(.72f, .035f, .205f, .135f), R(.88f, .05f, .215f, .15f), R(.99f, .045f, .165f, .115f), R(1.04f, .035f, .07f, .05f)], 18,
            radius: (a, t) => Sin(a) < -.2f && t > .42f ? .8f : 1 + (t > .25f && t < .9f ? .06f * Cos(a * 2) : 0),
            color: (a, t, c) => Sin(a) < -.35f && t > .38f ? Rgb("7A2E24") : Sin(a) > .75f ? Mix(c, dark, .6f) : c);
        foreach (var s in (int[])[-1, 1]) Side(s);
        LowerJaw();
    }

    void Side(int s)
    {
        shape.Part().Blob(H(s * .125f, .15f, .93f), V(.085f, .075f, .1f) * k, hide, Head, around: 10, down: 7);
        shape.Flat().Blob(H(s * .155f, .165f, 1), V(.03f, .03f, .025f) * k, dark * .5f, Head, around: 7, down: 5);
        shape.Part().Tube([H(s * .12f, .2f, .42f), H(s * .23f, .315f, .22f), H(s * .33f, .36f, -.02f), H(s * .42f, .42f, -.3f), H(s * .5f, .52f, -.52f)], [.035f * k, .075f * k, .08f * k, .05f * k, .003f], dark, [Head], Vector3.UnitX, .8f, 8, 13);
        shape.Flat(Stuff.Glow).Blob(H(s * .262f, .205f, .155f), V(.06f, .058f, .095f) * k, Rgb("F4B52E"), Head, Turn(s * 28, 0, s * -12), around: 10, down: 8);
        // Further out and further forward than the glowing eye, so that the pupil shows on its
        // surface and is not swallowed by it.
        shape.Blob(H(s * .3f, .205f, .185f), V(.024f, .05f, .022f) * k, Rgb("1B1512"), Head, around: 7, down: 6);
        for (var i = 0; i < 5; i++)
        {
            // From the first to the fifth the fins start lower, tilt from upward to downward and
            // shorten from .62 to .42. Their tips follow the mane on their side by .4, so they
            // give a little when it swings.
            Vector3 from = H(s * .3f, .06f - i * .06f, -.2f), way = Unit(V(s * (.85f - i * .06f), .5f - i * .3f, -1.15f));
            var length = k * (.62f - .05f * i);
            shape.Part().Tube([from, from + way * length * .5f, from + way * length + V(0, .06f, 0) * k], [.07f * k, .085f * k, .002f], Rgb("55575A"), [Head, Head, Skin.Mix(Head, s < 0 ? ManeR : ManeL, .4f)], Vector3.UnitY, .25f, 6, 7, Rgb("A79F90"), false);
        }
        shape.Part().Tube([H(s * .17f, .33f, -.12f), H(s * .3f, .66f, -.34f), H(s * .42f, .92f, -.72f), H(s * .4f, 1.26f, -1.02f), H(s * .3f, 1.46f, -1.16f)], [.075f * k, .066f * k, .055f * k, .035f * k, .003f], bone, [Head],
            sides: 9, rings: 15, round: false, paint: (_, t, c) => c * (1 - .35f * Smooth(.25f, 0, t)));
        // Both branches start at inner points of the antler above, its second and its third;
        // whoever moves those must move these too, or the branches hang in the air.
        shape.Tube([H(s * .3f, .66f, -.34f), H(s * .46f, .86f, -.28f), H(s * .52f, 1.08f, -.3f)], [.05f * k, .036f * k, .002f], bone, [Head], sides: 7, rings: 7, round: false);
        shape.Tube([H(s * .42f, .92f, -.72f), H(s * .62f, 1.02f, -.8f), H(s * .76f, 1.2f, -.82f)], [.045f * k, .03f * k, .002f], bone, [Head], sides: 7, rings: 7, round: false);
        var whisker = s < 0 ? WhiskerR : WhiskerL;
        // Five skins for five widths: the root is fixed to the head, and the blends between
        // neighbours spread each bend over the four whisker bones.
        shape.Part(.8f).Tube(Whisker(s), [.036f * k, .03f * k, .024f * k, .016f * k, .002f], bone * .92f,
            [Head, Skin.Mix(whisker, whisker + 1, .4f), Skin.Mix(whisker + 1, whisker + 2, .5f), Skin.Mix(whisker + 2, whisker + 3, .5f), whisker + 3], sides: 6, rings: 22, round: false);
        for (var i = 0; i < 6; i++)
        {
            // The second tooth is the fang, twice as long as the first and 1.3 times as thick.
            // Behind it they shrink from .084 to .06.
            float z = .96f - i * .12f, length = i == 1 ? .2f : .1f - .008f * i;
            shape.Part(.5f).Tube([H(s * (i == 0 ? .115f : .145f), -.045f, z), H(s * .15f, -.05f - length, z - .02f)], [.034f * k * (i == 1 ? 1.3f : 1), .002f], tooth, [Head], sides: 6, rings: 3, round: false);
        }
    }

    void LowerJaw()
    {
        // Shifts the whole jaw down and back in one place, so the numbers below are the jaw's own
        // and not the skull's.
        Vector3 J(float x, float y, float z) => H(x, y - .1f, z - .06f);
        Ring R(float z, float y, float rx, float ry) => new(J(0, y, z), V(rx * k, 0, 0), V(0, ry * k, 0), hide, Jaw);
        shape.Part().Loft([R(-.12f, 0, .2f, .12f), R(.05f, -.03f, .25f, .13f), R(.3f, -.05f, .185f, .085f), R(.6f, -.04f, .155f, .07f), R(.82f, -.01f, .145f, .075f), R(.92f, .01f, .06f, .04f)], 14,
            radius: (a, _) => Sin(a) > .2f ? .75f : 1, color: (a, _, c) => Sin(a) > .25f ? Rgb("8A3327") : Sin(a) < -.5f ? belly * .8f : c);
        shape.Part(.5f).Tube([J(0, .05f, .1f), J(0, .07f, .4f), J(0, .05f, .66f), J(.03f, .1f, .84f)], [.08f * k, .075f * k, .05f * k, .006f], Rgb("B4493A"), [Jaw], Vector3.UnitX, .35f, 8, 10);
        foreach (var s in (int[])[-1, 1])
        {
            for (var i = 0; i < 5; i++)
            {
                var z = .82f - i * .13f;
                // The front tooth is the lower fang. It stands at .82 - .06 = .76 on the head,
                // between the upper teeth at .84 and .72, so the two rows pass each other when the
                // mouth shuts.
                shape.Part(.5f).Tube([J(s * (.115f + i * .008f), .03f, z), J(s * .125f, .05f + (i == 0 ? .16f : .085f), z)], [.028f * k, .002f], tooth, [Jaw], sides: 6, rings: 3, round: false);
            }
        }
        for (var i = 0; i < 7; i++)
        {
            // i % 3 - 1 deals the tufts out to left, middle and right in turn while they step back
            // along the chin, so seven cover it without standing in rows.
            Vector3 from = J((i % 3 - 1) * .09f, -.06f, .72f - i * .09f), way = Unit(V((i % 3 - 1) * .35f, -1, -.55f));
            var length = k * (.55f - .03f * i);
            shape.Part().Tube([from, from + way * length * .4f, from + way * length * .75f - V(0, 0, .06f), from + way * length - V(0, 0, .18f)], [.045f * k, .055f * k, .045f * k, .004f], Rgb("D9D2C2"), [Jaw, Skin.Mix(Jaw, Beard, .5f), Beard, Beard + 1],
                flat: .6f, sides: 7, rings: 10, pressureEnd: .4f);
        }
    }

    static Vector3 H(float x, float y, float z) => OnHead(x, y, z);
}
