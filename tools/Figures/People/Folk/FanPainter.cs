/*
 * Describes a fan painter as a villager with long loose hair, one hanging ribbon, two brushes
 * through her bun and a round fan, where Dress sets the lines that swing and Wear draws them.
 */
using static Figures.People.PersonBones;

namespace Figures.People.Folk;

/// <summary>Apricot and dark teal, brushes for hairpins, a round fan before her chin.</summary>
sealed class FanPainter : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = .98f, Bulk = .93f, Shoulder = .165f, Female = true, Skin = Rgb("F0D5BA"), Robe = Rgb("D09A66"), Lining = Rgb("F3EADA"), Trim = Rgb("F3EADA"), Band = Rgb("E4C79A"), Hem = Rgb("35575A"), Legs = Rgb("CFC8B6"),
        Boots = Rgb("35403F"), Sash = Rgb("35575A"), Skirt = .97f, Flare = .26f, Folds = 8, FoldDepth = .12f,
    };

    protected override Pose Stand { get; } = new()
    {
        Hip = V(.02f, 0, 0), HipTurn = V(-6, 0, 2), Chest = V(6, -2, -3), Head = V(6, 4, -5), HandR = V(-.12f, -.22f, .32f), ElbowR = V(-1, -.8f, .1f), WeaponR = V(-.12f, 1, .05f), HandL = V(.08f, -.32f, .24f), ElbowL = V(1, -.6f, 0),
    };

    protected override (float R, float L) Swing => (.03f, .05f);

    /// <summary>
    /// The hair begins at the back of the head and runs down behind the chest. Its points are
    /// placed by head and chest in turn, so the line fits her build from top to tip.
    /// </summary>
    public override Dress Dress(Joints r) => new()
    {
        Hair = new(r.AtHead(0, .02f, -.12f), r.AtHead(0, -.12f, -.15f), r.AtChest(0, .04f, -.18f), r.AtChest(0, -.1f, -.2f), r.AtChest(0, -.24f, -.2f)) { Free = .4f, Flutter = .04f },
        TailL = new(Outfit.Waving(r.AtHip(.02f, .1f, .13f), V(0, -1, .16f), .6f, TailLength, .01f, 0, 0)) { Free = .4f, Flutter = .05f },
    };

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.36f, 1.02f);
        o.Bun(.18f, -.09f, .085f, Wood);
        // Each brush enters low on one side and leaves high on the other, from -s * .14 to s *
        // .15, so the two cross inside the bun.
        foreach (var s in (int[])[-1, 1])
        {
            // A brush through the knot, its tip still wet.
            o.Shape.Part(.6f).Tube([o.R.AtHead(-s * .14f, .1f, -.09f), o.R.AtHead(s * .15f, .27f, -.08f)], [.009f, .009f], Rgb("C9A56A"), [Head], sides: 6, rings: 2);
            // Begins at the very point where the shaft ends, swells from .012 to .017 and runs out
            // to .002. One tip is red, the other teal.
            o.Shape.Tube([o.R.AtHead(s * .15f, .27f, -.08f), o.R.AtHead(s * .185f, .292f, -.08f), o.R.AtHead(s * .215f, .31f, -.08f)], [.012f, .017f, .002f], s < 0 ? Rgb("B5432E") : Rgb("35575A"), [Head], sides: 6, round: false);
        }
        // Five widths for the five points of the hair line set in Dress; a point added there wants
        // a width here.
        o.Lock(d.Hair!, [.08f, .085f, .07f, .05f, .008f], Look.Hair, .45f, Vector3.UnitX);
        o.Ribbon(d.TailL!, .045f, Look.Trim, tip: .9f, thick: .2f, wide: Vector3.UnitX);
        new Wares(o, true).RoundFan();
    }
}
