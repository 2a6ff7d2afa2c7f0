/*
 * Describes a digger as a villager with a headband, a bun, a beard and a spade, where Dress lays
 * out the line of the beard and Wear draws the beard along it.
 */
namespace Figures.People.Folk;

/// <summary>Sleeves and trousers rolled up, a cloth round his head, a spade as tall as he is.</summary>
sealed class Digger : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = 1, Bulk = 1.14f, Shoulder = .215f, Skin = Rgb("C4916A"), Hair = Rgb("5C5650"), Robe = Rgb("A08A5A"), Lining = Rgb("CDBB92"), Trim = Rgb("5A4C38"), Band = Rgb("5A4C38"), Hem = Rgb("7E6B45"),
        Legs = Rgb("5B6A70"), Boots = Rgb("8F7A52"), Sash = Rgb("6A4434"), Jewel = Rgb("D0A24A"), Split = true, Skirt = .3f, Flare = .1f, Folds = 5,
    };

    protected override Pose Stand { get; } = new()
    {
        Hip = V(-.02f, -.02f, 0), HipTurn = V(0, 3, 0), Chest = V(0, 9, 0), Head = V(0, -4, 0), HandR = V(-.3f, -.24f, .26f), ElbowR = V(-1, -.6f, -.1f), WeaponR = V(-.04f, 1, .04f), HandL = V(.34f, -.38f, .02f), ElbowL = V(1, -.1f, -.6f),
        FootR = V(-.16f, 0, -.02f), FootL = V(.17f, 0, .06f),
    };

    protected override (float R, float L) Swing => (.05f, .12f);

    /// <summary>
    /// The beard takes the place of the loose hair, so it is moved as hair would be. Wear reads it
    /// back with d.Hair!, and must therefore be given a dress in which this is set.
    /// </summary>
    public override Dress Dress(Joints r) => new() { Hair = Wardrobe.BeardLine(r, .1f) };

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.55f);
        o.Headband(Rgb("D9CFB8"));
        o.Bun(.19f, -.05f, .045f, Wood);
        o.Beard(d.Hair!, .062f);
        new Wares(o, true).Spade();
    }
}
