/*
 * Gives the bowman his looks, his weapon and his clothes, with the movements kept in ArcherMoves.
 * Dress lays the line of a sash end into TailR, and Wear covers it after hat, straw capes, quiver
 * and arrows. Quiver and arrows belong to the chest bone and so follow the back, not the arms.
 */
using Figures.Clips;
using static Figures.People.PersonBones;

namespace Figures.People.Heroes;

/// <summary>A mushroom: a bamboo hat wider than the shoulders, a cape of straw, a tall bow.</summary>
sealed class Archer : Hero
{
    public override PersonLook Look { get; } = new()
    {
        Size = 1.03f, Bulk = .96f, Shoulder = .185f, Skin = Rgb("DDB690"), Robe = Rgb("67704A"), Lining = Rgb("B9B48C"), Trim = Rgb("D9CFAF"), Band = Rgb("8E7A50"), Hem = Rgb("4E5638"), Split = true, Covered = true, Legs = Rgb("55503F"),
        Boots = Rgb("3B3226"), Sash = Rgb("4A3A28"), Skirt = .42f, Flare = .12f, Folds = 5,
    };

    public override IReadOnlyList<Weapon> Weapons { get; } = [People.Bow.Weapon];
    public override IEnumerable<Clip<Pose>> Clips => ArcherMoves.All;

    public override Dress Dress(Joints r) => new()
    {
        TailR = new(Outfit.Waving(r.AtHip(-.12f, .11f, -.08f), V(-.15f, -.55f, -1), .62f, TailLength, .08f, 1, .2f)) { Flutter = .08f, Free = .6f },
    };

    public override void Wear(Outfit o, Dress d)
    {
        var r = o.R;
        o.Face.Hair(.45f);
        o.StrawHat();
        for (var i = 0; i < 2; i++) o.Cape(i, Rgb(i == 0 ? "9A8A58" : "7E7248"));

        // The quiver goes aslant behind the back, from the low right to the high left. The arrows
        // use the same direction and therefore stand in line with it.
        Vector3 low = r.AtChest(-.17f, -.22f, -.24f), high = r.AtChest(.1f, .2f, -.28f), up = Unit(high - low);
        o.Shape.Part().Tube([low, high], [.055f, .065f], Wood, [Chest], sides: 9);
        for (var i = 0; i < 4; i++)
        {
            // Scatters the arrow ends: x goes from -.045 to .045 in steps of .03, every other one
            // is .02 higher, and z takes -.02, 0, .02 and -.02.
            var at = high + V((i - 1.5f) * .03f, .02f * (i & 1), .02f * (i % 3 - 1));
            o.Shape.Part().Tube([at, at + up * .16f], [.018f, .022f], White, [Chest], flat: .3f, sides: 5);
        }
        o.Ribbon(d.TailR!, .04f, Look.Sash);
    }
}
