/*
 * Sets up a villager with a long pole in his right hand. Villager builds his idle, walk and
 * greeting from Stand and Swing, while Dress lays out the beard line that Wear covers with hair.
 * Dress has to fill Hair, since Wear takes it as never null.
 */
namespace Figures.People.Folk;

/// <summary>Straw from hat to elbow, and the pole of his boat.</summary>
sealed class Ferryman : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = 1.03f, Bulk = 1.06f, Shoulder = .2f, Skin = Rgb("C08F69"), Hair = Rgb("8F8A80"), Robe = Rgb("6E7B74"), Lining = Rgb("B9B48C"), Trim = Rgb("4B5650"), Band = Rgb("4B5650"), Hem = Rgb("4B5650"), Covered = true,
        Legs = Rgb("9C9276"), Boots = Rgb("A08A5C"), Sash = Rgb("4A3A28"), Split = true, Skirt = .34f, Flare = .12f, Folds = 5,
    };

    protected override Pose Stand { get; } = new()
    {
        Chest = V(0, 6, 0), Head = V(0, -2, 0), HandR = V(-.34f, -.2f, .24f), ElbowR = V(-1, -.6f, -.1f), WeaponR = V(-.08f, 1, .05f), HandL = V(.3f, -.46f, .06f), FootR = V(-.16f, 0, 0), FootL = V(.16f, 0, .04f),
    };

    /// <summary>
    /// The hand on the pole moves .05 each way and the free one .12, so the pole hardly rocks as he
    /// walks.
    /// </summary>
    protected override (float R, float L) Swing => (.05f, .12f);

    public override Dress Dress(Joints r) => new() { Hair = Wardrobe.BeardLine(r, .16f) };

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.45f);
        o.StrawHat();
        o.Cape(1, Rgb("8F8052"));
        o.Cape(0, Rgb("A99A66"));
        o.Beard(d.Hair!, .05f);
        new Wares(o, true).Staff();
    }
}
