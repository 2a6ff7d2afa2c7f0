/*
 * Describes a drillmaster as a villager with a staff, a beard and a red headband with two loose
 * ends, where Dress sets the lines that swing and Wear draws them.
 */
using static Figures.People.PersonBones;

namespace Figures.People.Folk;

/// <summary>A post of a man with a red band and a staff, one fist on his hip.</summary>
sealed class Drillmaster : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = 1.12f, Bulk = 1.16f, Shoulder = .24f, Head = 1.02f, Skin = Rgb("CFA07A"), Hair = Rgb("77716A"), Robe = Rgb("4B4F52"), Lining = Rgb("B9B2A2"), Trim = Rgb("B5432E"), Band = Rgb("B5432E"), Hem = Rgb("2F3335"),
        Legs = Rgb("8F897A"), Boots = Rgb("2B2927"), Sash = Rgb("A33B28"), Jewel = Rgb("8A7448"), Split = true, Skirt = .44f, Flare = .12f, Folds = 5,
    };

    protected override Pose Stand { get; } = new()
    {
        Chest = V(0, -6, 0), Head = V(0, 5, 0), HandR = V(-.4f, -.22f, .2f), ElbowR = V(-1, -.6f, -.2f), HandL = V(.24f, -.38f, .08f), ElbowL = V(1, .1f, -.3f), FootR = V(-.2f, 0, 0), FootL = V(.2f, 0, .03f),
    };

    protected override float Pace => 1.6f;
    protected override (float R, float L) Swing => (.06f, .04f);

    public override Dress Dress(Joints r)
    {
        // Both ribbons start from this one point at the back of the head, so they look like the
        // two ends of one knot. Their directions, lengths and phases differ, or they would wave as
        // one.
        var knot = r.AtHead(0, .075f, -.15f);
        return new()
        {
            Hair = Wardrobe.BeardLine(r, .13f),
            RibbonR = new(Outfit.Waving(knot, V(-.3f, -.5f, -1), .5f, RibbonLength, .06f, 2, .3f)) { Flutter = .1f, Spring = 1.4f, Phase = 2 },
            RibbonL = new(Outfit.Waving(knot, V(.3f, -.4f, -1), .56f, RibbonLength, .06f, .5f, .3f)) { Flutter = .1f, Spring = 1.4f },
        };
    }

    /// <summary>
    /// Needs a dress with Hair, RibbonR and RibbonL set, as Dress makes it. Ribbons and headband
    /// share Look.Band, so a new colour there changes all three.
    /// </summary>
    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.5f);
        o.Bun(.19f, -.05f, .05f, Bronze);
        o.Headband(Look.Band);
        o.Beard(d.Hair!, .07f);
        o.Moustache();
        o.Ribbon(d.RibbonR!, .028f, Look.Band);
        o.Ribbon(d.RibbonL!, .028f, Look.Band);
        new Wares(o, true).Staff();
    }
}
