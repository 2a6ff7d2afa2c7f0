/*
 * Builds the crane's mesh at rest, in the same coordinates and with the same bone numbers as
 * CraneRig. Build lays down trunk, neck, head, legs and tail, and calls Wing once for each side;
 * Wing in turn sets its rows of blades through Feather. Places go through At, which lifts them to
 * hovering height, and a shift in the rig's joints has to be repeated here.
 */
using Figures.Shapes;
using static Figures.Crane.CraneRig;

namespace Figures.Crane;

/// <summary>Feathers are flat blades that fan out from the bones of the wing.</summary>
static class CraneBody
{
    static readonly Vector3 white = Rgb("F6F3E8"), grey = Rgb("BFD3C8"), black = Rgb("27302F");

    public static Shape Build()
    {
        var s = new Shape();
        s.Part(.9f).Tube([At(0, -.42f, -.55f), At(0, -.1f, -.22f), At(0, .22f, .05f), At(0, .52f, .18f)], [.1f, .27f, .3f, .14f], white, [Body], sides: 14, rings: 12);
        Skin[] neck = [Body, Neck, Neck + 1, Neck + 2, Neck + 3, Head];
        // Six points, six radii and six skins belong together one by one. The paint multiplies a
        // rising ramp by a falling one, so the neck is black only in the stretch where both are
        // up, about .42 to .8.
        s.Tube([.. NeckLine.Select(At)], [.15f, .095f, .075f, .066f, .07f, .085f], white, neck, sides: 10, rings: 22,
            paint: (_, t, c) => Mix(c, black, Smooth(.3f, .42f, t) * Smooth(.92f, .8f, t)));
        s.Part(.9f).Blob(At(0, 1.81f, .37f), V(.088f, .088f, .115f), white, Head, around: 10, down: 8);
        s.Blob(At(0, 1.885f, .36f), V(.062f, .04f, .085f), Rgb("D8321F"), Head, around: 9, down: 6);
        s.Part(.9f).Tube([At(0, 1.8f, .45f), At(0, 1.775f, .66f), At(0, 1.74f, .9f)], [.04f, .026f, .002f], Rgb("6F6A55"), [Head], sides: 7, rings: 6, round: false);
        foreach (var side in (int[])[-1, 1])
        {
            s.Flat().Blob(At(side * .07f, 1.825f, .42f), V(.014f, .018f, .018f), Rgb("141414"), Head, around: 6, down: 5);
            Wing(s, side);
            var leg = side < 0 ? LegR : LegL;
            // The middle point is the knee, where the rig puts leg + 1; sharing it half and half
            // lets the tube bend there.
            s.Part(.9f).Tube([At(side * .1f, -.25f, -.25f), At(side * .12f, -.7f, -.1f), At(side * .12f, -1.35f, -.35f)], [.05f, .026f, .022f], black, [leg, Skin.Mix(leg, leg + 1, .5f), leg + 1], sides: 6, rings: 8);
            for (var i = -1; i <= 1; i++)
                s.Tube([At(side * .12f, -1.34f, -.34f), At(side * .12f + i * .06f, -1.42f, -.26f), At(side * .12f + i * .09f, -1.47f, -.2f)], [.016f, .013f, .003f], black, [leg + 1], sides: 5, rings: 4);
        }
        for (var i = 0; i < 7; i++)
        {
            // The factor runs from -.54 to .54, which fans the seven feathers evenly to both sides
            // of the middle one.
            Vector3 way = Unit(V((i - 3) * .18f, -.75f, -.65f)), from = At(0, -.3f, -.42f);
            s.Part(.9f).Tube([from, from + way * .35f, from + way * .75f], [.06f, .1f, .004f], black, [Tail], Vector3.UnitX, .2f, 6, 6, round: false);
        }
        return s;
    }

    static void Wing(Shape s, int x)
    {
        var first = x < 0 ? WingR : WingL;
        // The same four places as the wing bones in CraneRig; if they differ, the wing bends
        // beside its joints.
        Vector3[] arm = [At(x * .2f, .35f, 0), At(x * .85f, .78f, -.12f), At(x * 1.45f, 1.42f, -.05f), At(x * 1.73f, 1.72f, -.05f)];
        Skin[] bones = [Skin.Mix(Body, first, .5f), Skin.Mix(first, first + 1, .5f), Skin.Mix(first + 1, first + 2, .5f), first + 3];
        s.Part(.9f).Tube(arm, [.13f, .1f, .075f, .03f], white, bones, sides: 9, rings: 12);
        // From the tip inwards: ten primaries, eleven secondaries, and the small ones that cover their roots.
        for (var i = 0; i < 10; i++)
        {
            var t = i / 9f;
            // Each feather lies .012 behind the one before, so that overlapping blades don't share
            // a plane. The last primary is at -.138, and the secondaries start behind it at -.16.
            Feather(Mix(arm[3], arm[2], t), Mix(74, -28, t), Mix(1.3f, 1.12f, t), .105f, i < 8 ? Mix(white, black, .25f) : black, -.03f - i * .012f, Skin.Mix(first + 3, first + 2, t));
        }
        for (var i = 0; i < 11; i++)
        {
            var t = i / 10f;
            // The skin changes pairs at the elbow: t = .3 is .6 of the way from wrist to elbow, t
            // = .7 is .4 of the way from elbow to shoulder.
            Feather(Along([arm[2], arm[1], arm[0]], t), Mix(-32, -78, t), Mix(1.1f, .8f, t), .115f, black, -.16f - i * .01f, t < .5f ? Skin.Mix(first + 2, first + 1, t * 2) : Skin.Mix(first + 1, first, t * 2 - 1));
        }
        for (var i = 0; i < 14; i++)
        {
            // Stopping at .97 keeps (int)(t * 3) at 2 or less, so at stays at 1 or more. With t =
            // 1 the skin would reach for first - 1, which on the right is the head.
            var t = i / 13f * .97f;
            var at = 3 - (int)(t * 3);
            Feather(Along([arm[3] - V(x * .06f, .06f, 0), arm[2], arm[1], arm[0]], t), Mix(60, -70, t), .46f, .09f, grey, .05f, Skin.Mix(first + at, first + at - 1, t * 3 - (int)(t * 3)));
        }

        void Feather(Vector3 from, float angle, float length, float width, Vector3 tip, float behind, Skin skin)
        {
            // The angle counts from straight outwards, 90 being up, and x mirrors it. The tip sags
            // by a tenth of the length, so long feathers droop more.
            Vector3 way = Unit(V(x * Cos(Radians(angle)), Sin(Radians(angle)), -.05f)), sag = V(0, -.1f, 0) * length;
            from.Z += behind;
            s.Part(.85f).Tube([from, from + way * length * .4f, from + way * length * .8f + sag / 2 - V(0, 0, .03f), from + way * length + sag - V(0, 0, .08f)], [width * .5f, width, width * .9f, .006f], white, [skin],
                Unit(Cross(way, Vector3.UnitZ)), .1f, 6, 8, tip, false);
        }
    }
}
