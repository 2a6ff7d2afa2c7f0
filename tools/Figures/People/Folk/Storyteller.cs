/*
 * Builds a tall villager with an open fan in his right hand. Dress prepares three loose lines, one
 * for the beard and one for each tail of the cap, and Wear covers them with hair and cloth. Wear
 * takes all three as never null, so a line dropped in Dress must go from Wear as well. The clips
 * come from Villager, fed by Stand and Swing.
 */
using static Figures.People.PersonBones;

namespace Figures.People.Folk;

/// <summary>A long blue-green gown, a tall soft cap with two tails, and a fan that is never still.</summary>
sealed class Storyteller : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = 1.06f, Bulk = .92f, Shoulder = .175f, Skin = Rgb("E8CBAA"), Hair = Rgb("35302B"), Robe = Rgb("4F6B70"), Lining = Rgb("E9E0CC"), Trim = Rgb("E9E0CC"), Band = Rgb("A9BDB6"), Hem = Rgb("33484C"), Legs = Rgb("CFC8B6"),
        Boots = Rgb("2F2C2A"), Sash = Rgb("2F4145"), Skirt = .98f, Flare = .22f, Folds = 7, WideSleeves = true,
    };

    protected override Pose Stand { get; } = new()
    {
        HipTurn = V(6, 0, 0), Chest = V(4, -4, 0), Head = V(-8, 2, 3), HandR = V(-.16f, -.14f, .34f), ElbowR = V(-1, -.7f, 0), WeaponR = V(.2f, 1, .1f), HandL = V(.06f, -.38f, -.2f), ElbowL = V(1, -.1f, -.5f),
    };

    /// <summary>
    /// The left hand rests behind his back and must not swing through it.
    /// </summary>
    protected override (float R, float L) Swing => (.04f, 0);

    /// <summary>
    /// Both ribbons start behind the head, .07 to either side, and lean outwards and back. Phase is
    /// set on the right one alone, so that the two do not wave alike.
    /// </summary>
    public override Dress Dress(Joints r) => new()
    {
        Hair = Wardrobe.BeardLine(r, .24f),
        RibbonR = new(Outfit.Waving(r.AtHead(-.07f, .16f, -.14f), V(-.2f, -1, -.35f), .4f, RibbonLength, .03f, 1, .1f)) { Flutter = .08f, Phase = 1 },
        RibbonL = new(Outfit.Waving(r.AtHead(.07f, .16f, -.14f), V(.2f, -1, -.35f), .4f, RibbonLength, .03f, 0, .1f)) { Flutter = .08f },
    };

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.48f);
        o.Cap(Rgb("2F3A3D"), Rgb("4A5A5C"), .17f);
        o.Beard(d.Hair!, .034f);
        o.Moustache(.056f);
        o.Ribbon(d.RibbonR!, .034f, Rgb("2F3A3D"), tip: .8f, wide: Vector3.UnitX);
        o.Ribbon(d.RibbonL!, .034f, Rgb("2F3A3D"), tip: .8f, wide: Vector3.UnitX);
        new Wares(o, true).FoldingFan();
    }
}
