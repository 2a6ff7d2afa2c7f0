/*
 * Gives one hero its look, its weapon, its clips and its outfit. Dress lays out the strands that
 * hang loose, placed from the joints, and Wear later draws those strands and adds the fixed bun
 * and face locks. Wear reads Hair, RibbonR, RibbonL and TailR from the Dress it is given, so those
 * four must be set.
 */
using Figures.Clips;
using static Figures.People.PersonBones;

namespace Figures.People.Heroes;

/// <summary>An arrow in flight: a high ponytail, two ribbons, a flared coat, a thin sword.</summary>
sealed class BladeDancer : Hero
{
    public override PersonLook Look { get; } = new()
    {
        Bulk = .9f, Shoulder = .165f, Female = true, Skin = Rgb("F0D6BC"), Robe = Rgb("8E4F58"), Lining = Rgb("E9DCCB"), Trim = Rgb("F0E6D4"), Band = Rgb("B98A86"), Hem = Rgb("E9DCCB"), Split = true, Legs = Rgb("E4D9C6"),
        Boots = Rgb("4A3236"), Sash = Rgb("3E2B30"), Skirt = .55f, Flare = .22f, Folds = 6, FoldDepth = .14f,
    };

    public override IReadOnlyList<Weapon> Weapons { get; } = [People.Weapons.ThinSword];
    public override IEnumerable<Clip<Pose>> Clips => BladeMoves.All;

    public override Dress Dress(Joints r)
    {
        Vector3 knot = r.AtHead(0, .165f, -.12f), back = Unit(V(.12f, .15f, -1.6f));
        // back has a y of only about .09, so the added offsets shape the ponytail: its second
        // point lies about .11 above the knot and its last about .02 below it.
        return new()
        {
            Hair = new(knot, knot + back * .14f + V(0, .1f, 0), knot + back * .36f + V(0, .06f, 0), knot + back * .6f - V(0, .08f, 0), knot + back * .84f - V(0, .1f, 0)) { Free = .55f, Flutter = .07f },
            RibbonR = new(Outfit.Waving(knot, back + V(-.3f, -.1f, 0), 1, RibbonLength, .09f, 2.1f, .3f)) { Flutter = .1f, Free = .7f, Spring = 1.4f, Phase = 2 },
            RibbonL = new(Outfit.Waving(knot, back + V(.25f, .1f, 0), 1.1f, RibbonLength, .09f, .4f, .25f)) { Flutter = .1f, Free = .7f, Spring = 1.4f },
            TailR = new(Outfit.Waving(r.AtHip(-.1f, .11f, -.1f), V(-.1f, -.35f, -1), .8f, TailLength, .06f, 1, .2f)) { Flutter = .08f, Free = .7f, Spring = 1.4f },
        };
    }

    public override void Wear(Outfit o, Dress d)
    {
        var r = o.R;
        // Read from the strand, so the small second lock starts where the ponytail does even if
        // Dress moves the knot.
        var knot = d.Hair!.Points[0];
        o.Face.Hair(.36f);
        o.Shape.Part().Blob(r.AtHead(0, .155f, -.11f), V(.042f, .042f, .042f), Rgb("E9DCCB"), Head, around: 8, down: 6);
        o.Lock(d.Hair, [.064f, .085f, .08f, .055f, .004f], Look.Hair, .62f);
        o.Shape.Part();
        o.Face.Lock(.05f, knot, knot + V(.03f, .04f, -.15f), knot + V(.06f, -.05f, -.28f), knot + V(.06f, -.2f, -.36f));
        // s is -1 for the right side and 1 for the left; multiplying x by it mirrors the lock.
        foreach (var s in (int[])[-1, 1])
        {
            o.Shape.Part(.5f);
            o.Face.Lock(.028f, r.AtHead(s * .03f, .125f, .118f), r.AtHead(s * .1f, .07f, .108f), r.AtHead(s * .125f, -.03f, .075f), r.AtHead(s * .128f, -.16f, .06f));
        }
        o.Ribbon(d.RibbonR!, .034f, White, Rgb("C98F8C"));
        o.Ribbon(d.RibbonL!, .034f, White, Rgb("C98F8C"));
        o.Ribbon(d.TailR!, .048f, Look.Sash, tip: .5f);
    }
}
