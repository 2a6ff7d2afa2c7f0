/*
 * Builds the boss's whole skin at rest into one Shape, which BossHead also writes to. Section is
 * the shared ruler: for a share t of the trunk's curve it gives centre, directions and radius, and
 * trunk, back fins and mane all place themselves by it, so a change there moves all three. The
 * arms take their joints from the rig's bones instead. Skins are given as bone numbers, so this
 * code and BossRig must agree on the order of bones.
 */
using Figures.Shapes;
using static Figures.Boss.BossRig;

namespace Figures.Boss;

/// <summary>Scaled trunk with a pale belly, fins along the back, arms, and a mane with pale tips.</summary>
sealed class BossBody
{
    const int Rings = 64, Around = 16;

    static readonly Vector3 ink = Rgb("35373A"), dark = Rgb("1F2022"), belly = Rgb("B9AE98"), bone = Rgb("E4DAC4");
    static readonly float[] radii = [.38f, .54f, .66f, .7f, .66f, .5f];

    readonly Shape shape = new();

    public static Shape Build()
    {
        var body = new BossBody();
        body.Trunk();
        new BossHead(body.shape).Build();
        body.Mane();
        body.Arm(ArmR, V(-.52f, 2.15f, -.75f), -1);
        body.Arm(ArmL, V(.52f, 2.15f, -.75f), 1);
        return body.shape;
    }

    // The belly stays the belly all the way down.
    static (Vector3 Center, Vector3 Up, Vector3 Way, float Radius) Section(float t)
    {
        // The direction comes from two points .01 to either side, cut off at 0 and 1 so that the
        // ends still get one from a single side. The hint for up leans to -Z further along; a
        // plain Y would give no clear answer where the trunk runs straight down.
        var way = Unit(At(Math.Min(1, t + .01f)) - At(Math.Max(0, t - .01f)));
        return (At(t), Across(V(0, 1, -.0f) + V(0, .2f, -1) * Smooth(.1f, .8f, t) * 1.2f, way), way, Along(radii, t));
    }

    void Trunk()
    {
        var rings = new Ring[Rings];
        for (var i = 0; i < Rings; i++)
        {
            var t = i / (Rings - 1f);
            (var c, var up, var way, var r) = Section(t);
            rings[i] = new(c, Cross(way, up) * r, up * r * 1.05f, ink, SkinAt(t));
        }
        shape.Part().Loft(rings, Around, color: (a, t, c) =>
        {
            // Recovers ring and side from t and a, for the chessboard of scales. Around has to
            // stay even: sides 0 and 16 are the same place and need the same parity, or a seam
            // shows along the trunk.
            int i = (int)Round(t * (Rings - 1)), j = (int)Round(a / Circle * Around);
            if (Sin(a) < -.5f) return i % 3 == 0 ? belly * .62f : belly;
            return Mix(dark, c * 1.25f, Smooth(1, -.4f, Sin(a))) * ((i + (j & 1) & 1) == 0 ? 1.16f : .86f);
        });
        for (var i = 4; i < 40; i++)
        {
            var t = i / 48f;
            (var c, var up, var way, var r) = Section(t);
            var length = r * (.75f + .35f * Chance(i, 2)) * (1 - .3f * t);
            // Inside the surface, which lies at 1.05 r, and the tube starts .08 deeper still, so
            // no gap opens at the root of a fin.
            var from = c + up * r * .95f;
            shape.Part(.8f).Tube([from - up * .08f, from + up * length * .5f + way * length * .25f, from + up * length * .9f + way * length * .8f], [r * .34f, r * .24f, .002f], dark, [SkinAt(t)], way, .28f, 6, 5, Rgb("6B6A66"), false);
        }
    }

    // Long flames in a collar behind the head.
    void Mane()
    {
        const int count = 48;
        for (var i = 0; i < count; i++)
        {
            // Angles count from the back and run to about 118 degrees on either side. The pale
            // belly begins at 120, so the collar leaves it free.
            float t = .01f + Chance(i, 1) * .34f, angle = ((i + .5f) / count * 2 - 1) * 2.1f;
            (var c, var up, var way, var r) = Section(t);
            Vector3 outward = Unit(up * Cos(angle) + Cross(way, up) * Sin(angle)), across = Unit(Cross(way, outward)), from = c + outward * r * .82f;
            float length = HeadSize * (1.1f + .85f * Chance(i, 4)) * (1 - t * .6f) * (1 + .2f * Cos(angle)), curl = (Chance(i, 12) - .5f) * .5f;
            var flow = Unit(outward * .78f + way * .9f + V(0, .14f, -.3f));
            var pale = i % 4 == 1;
            // The root moves with the trunk and the rest with a strand chosen by where the lock
            // grows. Further back than .24 it is ManeBack whatever the side. Three bones in a row
            // are used from the number chosen, so each strand needs at least that many.
            var strand = t > .24f ? ManeBack : outward.X < -.5f ? ManeR : outward.X > .5f ? ManeL : ManeTop;
            var root = SkinAt(t);
            shape.Part(.85f).Tube([from - outward * .1f, from + flow * length * .22f + outward * .14f, from + flow * length * .48f + outward * .11f + across * curl * length * .3f, from + flow * length * .74f - outward * .05f + across * curl * length * .25f,
                    from + flow * length * .98f + outward * .11f - across * curl * length * .15f + V(0, .11f, 0)],
                [.11f, .17f, .145f, .085f, .002f], pale ? Rgb("4A4A4B") : Mix(Rgb("232426"), Rgb("3A3B3D"), Chance(i, 9)), [root, Skin.Mix(root, strand, .4f), Skin.Mix(strand, strand + 1, .5f), strand + 1, strand + 2],
                across, .38f, 7, 11, round: false, paint: (_, at, c) => Mix(c, pale ? Rgb("F6F0E2") : Rgb("8D8A84"), Smooth(pale ? .2f : .45f, 1, at)));
        }
    }

    void Arm(int first, Vector3 shoulder, int x)
    {
        // Built just to read where elbow and hand are at rest; first, first + 1 and first + 2 must
        // be upper arm, elbow and hand in that order.
        var rig = new BossRig("");
        Vector3 elbow = rig.Skeleton.Bones[first + 1].Place, hand = rig.Skeleton.Bones[first + 2].Place;
        shape.Part().Tube([shoulder, Mix(shoulder, elbow, .5f), elbow, Mix(elbow, hand, .5f), hand], [.36f, .33f, .22f, .2f, .14f], ink, [Skin.Mix(Chest, first, .6f), first, Skin.Mix(first, first + 1, .5f), first + 1, Skin.Mix(first + 1, first + 2, .6f)],
            sides: 12, rings: 16, paint: (a, t, c) => ((int)(t * 15) + (int)Round(a / Circle * 12) & 1) == 0 ? c * 1.12f : c * .9f);
        for (var i = 0; i < 5; i++)
        {
            // Points from the middle between shoulder and hand out through the elbow, so the
            // spines stand on the outside of the bend.
            Vector3 from = elbow + (shoulder - elbow) * i * .07f, way = Unit(elbow - (shoulder + hand) / 2 + V(0, 0, -.3f));
            shape.Part().Tube([from - way * .1f, from + way * .2f, from + way * (.3f + .04f * i) + V(0, .12f, -.06f)], [.06f, .055f, .002f], Rgb("3A3B3D"), [Skin.Mix(first, first + 1, .5f)], flat: .5f, sides: 6, rings: 6, colorEnd: bone, round: false);
        }
        Vector3 front = Unit(V(-x * .12f, 0, 1)), side = Cross(Vector3.UnitY, front);
        shape.Part().Blob(hand + front * .13f, V(.23f, .15f, .23f), Rgb("3A3C3F"), first + 2, around: 10, down: 7);
        for (var i = 0; i < 5; i++)
        {
            // Four claws fan out at -.8, -.27, .27 and .8 times side; the fifth points back and to
            // the middle of the body, hence -x. It hangs on the hand's bone, while the four move
            // with first + 3.
            Vector3 d = i < 4 ? Unit(front + side * (i - 1.5f) * .53f) : Unit(-front * .8f + side * .4f * -x), from = hand + d * .16f;
            Vector3 knuckle = from + d * .27f + V(0, .13f, 0), low = from + d * .54f - V(0, .03f, 0);
            Skin claws = i < 4 ? first + 3 : first + 2;
            shape.Part().Tube([from, knuckle, low], [.105f, .097f, .074f], Rgb("3A3C3F"), [first + 2, claws, claws], rings: 7);
            shape.Part().Tube([low - d * .03f, low + d * .12f, low + d * .2f - V(0, .2f, 0)], [.068f, .05f, .002f], Rgb("E3D9C2"), [claws], sides: 7, rings: 6, round: false);
        }
    }
}
