/*
 * Sets up a villager with a loaded pole over his right shoulder. Stand turns the pole level, Swing
 * keeps its hand quiet, and Wear has Wares build pole, cords, baskets and greens as one piece on
 * that hand.
 */
namespace Figures.People.Folk;

/// <summary>A straw hat over a pole with two baskets of greens.</summary>
sealed class Porter : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = 1.01f, Bulk = 1.02f, Shoulder = .195f, Skin = Rgb("CE9F78"), Robe = Rgb("5E7486"), Lining = Rgb("C9CFC8"), Trim = Rgb("D8D0BC"), Band = Rgb("3D4E5C"), Hem = Rgb("44586A"), Legs = Rgb("B9AC8E"),
        Boots = Rgb("8F7A52"), Sash = Rgb("D8D0BC"), Split = true, Skirt = .32f, Flare = .1f, Folds = 5,
    };

    /// <summary>
    /// WeaponR lays the pole's +y forwards and EdgeR turns its +z down. Wares hangs the baskets
    /// towards +z, so another edge would swing them out sideways or upwards.
    /// </summary>
    protected override Pose Stand { get; } = new()
    {
        Hip = V(-.02f, -.03f, 0), HipTurn = V(0, 3, 0), Chest = V(0, 4, 3), Head = V(0, 0, -4), HandR = V(-.19f, .1f, .3f), ElbowR = V(-1, -.9f, .1f), WeaponR = V(0, 0, 1), EdgeR = V(0, -1, 0), HandL = V(.3f, -.46f, .08f),
    };

    /// <summary>
    /// Baskets are far from the hand and show each turn of it, hence .015 here and .2 for the free
    /// arm.
    /// </summary>
    protected override (float R, float L) Swing => (.015f, .2f);

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.45f);
        o.StrawHat();
        new Wares(o, true).CarryingPole(Rgb("8FA56B"), Rgb("6F8A56"), Rgb("E6DFC4"));
    }
}
