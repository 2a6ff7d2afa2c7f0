/*
 * Describes a child as a villager with a big head, two banded knots of hair and a pinwheel, and
 * gives it a run in place of the walk.
 */
using Figures.Clips;
using static Figures.People.PersonBones;

namespace Figures.People.Folk;

/// <summary>All head and pinwheel; never walks where it can run.</summary>
class Child : Villager
{
    /// <summary>
    /// Face multiplies its widths by Head, so 1.5 widens the broadest ring of the skull from .124
    /// to .186.
    /// </summary>
    public override PersonLook Look { get; } = new()
    {
        Size = .68f, Bulk = 1.1f, Shoulder = .17f, Head = 1.5f, Skin = Rgb("F3D6B8"), Hair = Rgb("2F2823"), Robe = Rgb("C4573F"), Lining = Rgb("F3E6C8"), Trim = Rgb("F3E6C8"), Band = Rgb("E0AE4A"), Hem = Rgb("9C3F2E"),
        Legs = Rgb("D9CDB2"), Boots = Rgb("5A4334"), Sash = Rgb("4F6B70"), Split = true, Skirt = .34f, Flare = .16f, Folds = 5,
    };

    protected override Pose Stand { get; } = new()
    {
        Chest = V(0, -4, 0), Head = V(0, -6, 5), HandR = V(-.4f, .02f, .24f), ElbowR = V(-1, -.6f, 0), WeaponR = V(-.4f, 1, .1f), HandL = V(.34f, -.4f, .06f), FootR = V(-.1f, 0, 0), FootL = V(.11f, 0, .04f),
    };

    /// <summary>
    /// The clip is called "run" and starts from Stand, so a change to the stance changes the run as
    /// well.
    /// </summary>
    protected override Clip<Pose> Walk => Moves.Run("run", Stand, .06f, .24f, .5f, 12);

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.4f);
        foreach (var s in (int[])[-1, 1])
        {
            o.Shape.Part().Blob(o.R.AtHead(s * .1f, .16f, -.02f), V(.075f, .07f, .07f), Look.Hair, Head, around: 9, down: 7);
            // The band sits lower and nearer the middle than its knot, .125 against .16 in height,
            // and tilts the opposite way on each side.
            o.Shape.Part(.5f).Blob(o.R.AtHead(s * .085f, .125f, -.015f), V(.06f, .022f, .06f), Look.Band, Head, Turn(0, 0, -s * 38), around: 9, down: 5);
        }
        new Wares(o, true).Pinwheel();
    }
}
