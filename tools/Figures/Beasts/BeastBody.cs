/*
 * Builds the skin of a beast around the rig's resting skeleton and weights it to the bones. Build
 * fills one Shape, which BeastHead shares, so the rig must already have its bones and strands.
 * Points come from rig.At, rig.Skull or the resting bones, so the skin follows the leg length and
 * hump of the look. Mane and tail are weighted from the trunk out to the strand bones, so their
 * roots hold while their tips swing.
 */
using Figures.Shapes;
using static Figures.Beasts.BeastRig;

namespace Figures.Beasts;

/// <summary>Trunk, legs and the mane of ink flames.</summary>
sealed class BeastBody(BeastRig rig, BeastLook k)
{
    public Shape Shape { get; } = new();

    public void Build()
    {
        Trunk();
        Leg(ForeR, Chest, true);
        Leg(ForeL, Chest, true);
        Leg(HindR, Hips, false);
        Leg(HindL, Hips, false);
        new BeastHead(Shape, rig, k).Build();
        Mane();
        Tail();
    }

    void Trunk()
    {
        var b = k.Bulk;
        int around = k.Spirit ? 22 : 14, rings = k.Spirit ? 26 : 17;
        Shape.Part().Tube([rig.At(0, 0, -.5f), rig.At(0, .015f, -.34f), rig.At(0, .03f, -.13f), rig.At(0, -.015f + k.Hump * .5f, .2f), rig.At(0, .1f + k.Hump * .4f, .43f)],
            [.118f * b, .142f * b, k.Waist * b, .2f * b * (1 + k.Hump), .13f * b], k.Coat,
            [Hips, Hips, Loin, Chest, Skin.Mix(Chest, Neck, .5f)], Vector3.UnitX, 1.14f, around, rings, paint: (a, t, c) =>
            {
                // The belly colour comes in where Sin(a) is well below zero, the underside.
                var m = Mix(c, k.Belly, Smooth(.35f, .85f, -Sin(a) * .9f));
                if (!k.Spirit || Sin(a) < -.35f) return m;
                // Scales are a chequerboard: steps around plus steps along, and odd sums are
                // darkened. With 22 steps around, a full turn adds an even number, so the pattern
                // meets itself at the seam.
                var scale = (int)Round(a / Circle * around) + (int)Round(t * 29);
                return (scale & 1) == 0 ? m : Mix(m, k.Mane, .42f);
            });
        // The neck starts at .34, inside the trunk that ends at .43, and runs into the skull, so
        // no gap shows.
        Shape.Part().Tube([rig.At(0, .03f, .34f), rig.At(0, .12f + k.Hump * .4f, .47f), rig.Skull(0, 0, -.02f)], [.155f * b, .132f * b, .112f * b], k.Coat,
            [Skin.Mix(Chest, Neck, .4f), Neck, Head], sides: 12, rings: 8);
    }

    /// <summary>
    /// first is the upper bone; the lower one and the paw must be the next two indices.
    /// </summary>
    void Leg(int first, int body, bool fore)
    {
        // The offset from ankle to paw is the one BeastRig.Legs adds, so the two must change
        // together or the paw leaves the ground.
        Vector3 top = Bone(first), knee = Bone(first + 1), ankle = Bone(first + 2), paw = ankle - (fore ? V(0, .12f * k.Leg, -.03f) : V(0, .21f * k.Leg, -.13f));
        float b = k.Bulk, thigh = fore ? .098f : .115f;
        Skin bend = Skin.Mix(first, first + 1, .5f), hock = Skin.Mix(first + 1, first + 2, .5f);
        // Below the knee the girth grows with the root of the bulk: at 1.45 the thigh is 1.45
        // times as thick, the shin only 1.2.
        Shape.Part().Tube([top, Mix(top, knee, .5f), knee, Mix(knee, ankle, .5f), ankle, paw], [thigh * b, thigh * .9f * b, .066f * b, .046f * Sqrt(b), .037f * Sqrt(b), .036f * Sqrt(b)], k.Coat,
            [Skin.Mix(body, first, .6f), first, bend, first + 1, hock, first + 2], sides: 9, rings: 16, colorEnd: k.Mane);
        Shape.Blob(paw + V(0, -.01f, .035f), V(.05f, .038f, .07f) * Sqrt(b), k.Mane, first + 2, around: 8, down: 6);
        for (var i = -1; i <= 1; i++) Shape.Tube([paw + V(i * .026f, -.012f, .085f), paw + V(i * .03f, -.03f, .125f)], [.012f, .002f], Rgb("D8CDB6"), [first + 2], sides: 5, rings: 3, round: false);

        Vector3 Bone(int i) => rig.Skeleton.Bones[i].Place;
    }

    // S-shaped locks from the skull to the rump, each swung by the nearest of three hidden strands.
    void Mane()
    {
        Vector3[] spine = [rig.Skull(0, 0, -.04f), rig.At(0, .12f + k.Hump * .4f, .44f), rig.At(0, k.Hump * .5f, .2f), rig.At(0, .03f, -.14f), rig.At(0, 0, -.46f)];
        for (var i = 0; i < k.Locks; i++)
        {
            // Locks must be 0 or at least 2, since one lock would divide by zero. i % 3 deals the
            // locks into three rows, at -.06, 0 and .06.
            float t = i / (k.Locks - 1f), side = (i % 3 - 1) * .06f, length = Mix(.44f, .2f, t) * (.8f + .5f * Chance(i, 3)) * (k.Tusks ? .75f : k.Spirit ? 1.4f : 1), thick = k.Spirit ? 1.45f : 1;
            Vector3 from = Along(spine, t * .86f) + V(side, .09f + .08f * k.Hump + (t < .2f ? .03f : .09f * k.Bulk * Mix(1.05f, .75f, t)), 0), way = Unit(V(side * 3, .42f, -1));
            // With 17 locks, 0 to 4 hang on the neck, 5 to 9 on the chest and the rest on the
            // back. From 14 on the root is held by the hips but still swings with ManeBack.
            var (body, first) = t < .3f ? (Neck, ManeNeck) : t < .62f ? (Chest, ManeChest) : (Loin, ManeBack);
            if (t > .85f) body = Hips;
            Shape.Part().Tube([from - V(0, .07f, 0), from + way * length * .3f + V(0, .05f, 0), from + way * length * .62f + V(0, .035f, 0), from + way * length * .85f + V(0, .06f, 0), from + way * length * 1.1f + V(0, .15f * Mix(1, .6f, t), 0)],
                [.045f * thick, .064f * thick, .05f * thick, .027f * thick, .002f], k.Mane, [body, Skin.Mix(body, first, .35f), Skin.Mix(body, first, .8f), Skin.Mix(first, first + 1, .6f), first + 1], V(0, 1, .4f), .5f, 7, 11, round: false);
        }
    }

    void Tail()
    {
        // The class name is needed because the method Tail hides the constant.
        var line = rig.Strands.First(s => s.Bones[0] == BeastRig.Tail).Line;
        var count = k.Tusks ? 2 : 6;
        for (var i = 0; i < count; i++)
        {
            // Six locks fan out from -.175 to .175 around the middle, a boar's two only from -.015
            // to .015.
            float length = (k.Spirit ? .85f : .74f) * (.75f + .4f * Chance(i, 5)), spread = (i - (count - 1) / 2f) * (k.Tusks ? .03f : .07f);
            Vector3 from = line[0], whole = (line[^1] - from) * length;
            Shape.Part().Tube([from, from + whole * .35f + V(spread * .5f, -.03f, 0), from + whole * .7f + V(spread * 1.2f, .02f + (i & 1) * .05f, 0), from + whole + V(spread * 1.5f, .12f * length + (i & 1) * .08f, 0)],
                [.04f, .066f, .045f, .002f], k.Mane, [Hips, Skin.Mix(BeastRig.Tail, BeastRig.Tail + 1, .5f), Skin.Mix(BeastRig.Tail + 1, BeastRig.Tail + 2, .7f), BeastRig.Tail + 3], Vector3.UnitY, .6f, 7, 10, round: false);
        }
    }
}
