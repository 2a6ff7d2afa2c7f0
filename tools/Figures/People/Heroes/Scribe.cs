/*
 * Gives the robed brush bearer its look, weapon, clips and outfit. Dress lays out the long hair,
 * two ribbons and one sash tail, and Wear draws them after the head hair and the hair loops. Loops
 * is public and static: it works only from the Outfit and the pin colour it is given, so it can
 * dress another figure too. Wear needs Hair, RibbonR, RibbonL and TailL set.
 */
using Figures.Clips;
using static Figures.People.PersonBones;

namespace Figures.People.Heroes;

/// <summary>A bell: a robe down to the floor, hanging sleeves, two loops of hair, a brush as tall as she is.</summary>
sealed class Scribe : Hero
{
    public override PersonLook Look { get; } = new()
    {
        Bulk = .92f, Shoulder = .165f, Female = true, WideSleeves = true, Skin = Rgb("F2DAC2"), Robe = Rgb("8FA6A3"), Lining = Rgb("F1EADA"), Trim = Rgb("F1EADA"),
        Band = Rgb("C9D0C0"), Hem = Rgb("E6E6DA"), Legs = Rgb("CFC8B6"), Boots = Rgb("47524F"), Sash = Rgb("39504D"), Skirt = 1, Flare = .3f, Folds = 8, FoldDepth = .12f,
    };

    public override IReadOnlyList<Weapon> Weapons { get; } = [new("GreatBrush", true, People.Weapons.Brush())];
    public override IEnumerable<Clip<Pose>> Clips => ScribeMoves.All;

    /// <summary>
    /// The hair's first two points are placed from the head and the last three from the chest, so
    /// its length lies along the back. The ribbons also start at the chest, which RibbonsOnChest
    /// has to match.
    /// </summary>
    public override Dress Dress(Joints r) => new()
    {
        Hair = new(r.AtHead(0, .02f, -.1f), r.AtHead(0, -.14f, -.135f), r.AtChest(0, .02f, -.18f), r.AtChest(0, -.22f, -.23f), r.AtChest(.01f, -.42f, -.3f)) { Spring = 2, Free = .45f, Flutter = .04f },
        RibbonsOnChest = true,
        RibbonR = new(Outfit.Waving(r.AtChest(-.13f, .12f, -.11f), V(-.3f, .3f, -1.2f), 1.2f, RibbonLength, .2f, .2f, .45f)) { Flutter = .14f, Free = .7f, Spring = 1.1f, Phase = 2 },
        RibbonL = new(Outfit.Waving(r.AtChest(.13f, .12f, -.11f), V(.5f, .5f, -1.2f), 1.3f, RibbonLength, .2f, 1.5f, .4f)) { Flutter = .14f, Free = .7f, Spring = 1.1f },
        TailL = new(Outfit.Waving(r.AtHip(.02f, .1f, .13f), V(0, -1, .16f), .62f, TailLength, .01f, 0, 0)) { Free = .4f, Flutter = .05f },
    };

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.34f, 1.02f);
        Loops(o, Jade);
        o.Lock(d.Hair!, [.115f, .12f, .125f, .095f, .01f], Look.Hair, .42f, Vector3.UnitX, (a, _) => 1 + .07f * Sin(a * 6));
        o.Ribbon(d.RibbonR!, .05f, Rgb("F1EBDC"), Rgb("A9BDB6"), .35f, .1f);
        o.Ribbon(d.RibbonL!, .05f, Rgb("F1EBDC"), Rgb("A9BDB6"), .35f, .1f);
        o.Ribbon(d.TailL!, .042f, Look.Lining, tip: .9f, thick: .2f, wide: Vector3.UnitX);
    }

    /// <summary>Two loops of hair on a pin, and a lock beside each cheek.</summary>
    public static void Loops(Outfit o, Vector3 pin)
    {
        var r = o.R;
        foreach (var s in (int[])[-1, 1])
        {
            var loop = new Vector3[11];
            for (var i = 0; i < loop.Length; i++)
            {
                // Runs from .25 to 6.05, short of a full turn (about 6.28), so the loop stays open
                // at the bottom, near the pin.
                var a = .25f + i * .58f;
                var round = V(.072f * Sin(a), -.118f * Cos(a), 0);
                // The .35 term leans the loop outward as it rises: x is about .13 at the lower end
                // (height .15) and .19 at the top (height .38). s mirrors it for the other side.
                loop[i] = r.AtHead(s * (.115f + round.X + .35f * (round.Y + .1f)), .262f + round.Y, -.055f + .03f * Sin(a));
            }
            o.Shape.Part().Tube(loop, [.022f, .03f, .03f, .022f], o.Look.Hair, [Head], sides: 7, rings: 18);
            o.Shape.Part(.5f);
            o.Face.Lock(.03f, r.AtHead(s * .02f, .13f, .118f), r.AtHead(s * .095f, .085f, .112f), r.AtHead(s * .13f, -.02f, .07f), r.AtHead(s * .13f, -.2f, .05f), r.AtHead(s * .12f, -.3f, .04f));
        }
        // Drawn once, outside the loop, because one pin passes through both sides. The bead after
        // it starts no new part, so it joins the pin's.
        o.Shape.Part().Tube([r.AtHead(-.16f, .165f, -.04f), r.AtHead(.16f, .165f, -.04f)], [.01f, .01f], pin, [Head], sides: 6);
        o.Shape.Blob(r.AtHead(0, .165f, .095f), V(.024f, .03f, .016f), pin, Head, around: 8, down: 6);
    }
}
