/*
 * Sets up a villager who writes, with a brush in the right hand and a scroll in the left. Dress
 * lays out a long lock of hair and a sash end, and Wear covers both after adding the hair loops
 * borrowed from Scribe. What Look does not name, such as Size and Hair, keeps the values
 * PersonLook starts with.
 */
using Figures.People.Heroes;
using static Figures.People.PersonBones;

namespace Figures.People.Folk;

/// <summary>The scribe on a day without battles: paper white, a small brush, a list of names.</summary>
sealed class Writer : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Bulk = .92f, Shoulder = .165f, Female = true, WideSleeves = true, Skin = Rgb("F2DAC2"), Robe = Rgb("EAE1CE"), Lining = Rgb("8FA6A3"), Trim = Rgb("39504D"), Band = Rgb("B5432E"), Hem = Rgb("39504D"), Legs = Rgb("CFC8B6"),
        Boots = Rgb("47524F"), Sash = Rgb("8FA6A3"), Jewel = Rgb("B5432E"), Skirt = .97f, Flare = .26f, Folds = 8, FoldDepth = .12f,
    };

    protected override Pose Stand { get; } = new()
    {
        Head = V(6, 14, 3), HandR = V(-.12f, -.2f, .34f), ElbowR = V(-1, -.7f, 0), WeaponR = V(-.3f, 1, -.2f), HandL = V(.1f, -.22f, .32f), ElbowL = V(1, -.7f, 0), FootR = V(-.08f, 0, 0), FootL = V(.08f, 0, .03f),
    };

    /// <summary>
    /// Small and equal, so that brush and scroll keep their distance while she walks.
    /// </summary>
    protected override (float R, float L) Swing => (.02f, .02f);

    /// <summary>
    /// The hair is measured from the head at first and from the chest further down, so it falls
    /// along the back.
    /// </summary>
    public override Dress Dress(Joints r) => new()
    {
        Hair = new(r.AtHead(0, .02f, -.1f), r.AtHead(0, -.14f, -.135f), r.AtChest(0, .02f, -.18f), r.AtChest(0, -.18f, -.22f), r.AtChest(.01f, -.34f, -.26f)) { Spring = 2, Free = .4f, Flutter = .04f },
        TailL = new(Outfit.Waving(r.AtHip(.02f, .1f, .13f), V(0, -1, .16f), .62f, TailLength, .01f, 0, 0)) { Free = .4f, Flutter = .05f },
    };

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.34f, 1.02f);
        Scribe.Loops(o, Look.Band);
        // The five radii belong to the five points of the line. The sine cuts six shallow ridges
        // around the lock, like strands.
        o.Lock(d.Hair!, [.1f, .105f, .11f, .08f, .01f], Look.Hair, .42f, Vector3.UnitX, static (a, _) => 1 + .07f * Sin(a * 6));
        o.Ribbon(d.TailL!, .036f, Look.Band, tip: .9f, thick: .2f, wide: Vector3.UnitX);
        // Each hand needs its own Wares, because an instance is tied to one side.
        new Wares(o, true).WritingBrush();
        new Wares(o, false).Scroll();
    }
}
