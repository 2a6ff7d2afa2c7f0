/*
 * Shapes a small villager who leans on a crutch in her right hand. Stand carries the whole stoop
 * and Villager's clips add their movement to it, so it lasts through walk and bow. Dress is not
 * overridden, as nothing she wears hangs on a loose line, and Wear leaves d alone.
 */
namespace Figures.People.Folk;

/// <summary>Small and bent over a crooked stick, wrapped in wool.</summary>
sealed class Granny : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = .9f, Bulk = 1.02f, Shoulder = .165f, Head = 1.12f, Female = true, Skin = Rgb("E0BF9F"), Hair = Rgb("BDB8AD"), Robe = Rgb("6F6676"), Lining = Rgb("CFC6B8"), Trim = Rgb("DCD3C2"), Band = Rgb("9A8C84"),
        Hem = Rgb("A99FA6"), Legs = Rgb("55504E"), Boots = Rgb("3E3836"), Sash = Rgb("4B4148"), Jewel = Rgb("B5432E"), Skirt = .94f, Flare = .2f, Folds = 6, Covered = true,
    };

    /// <summary>
    /// The second number of a turn bends forwards. Head takes back the 22 that Chest bends, so her
    /// face does not point at the ground.
    /// </summary>
    protected override Pose Stand { get; } = new()
    {
        Hip = V(0, -.06f, -.06f), HipTurn = V(0, 10, 0), Chest = V(0, 22, 0), Head = V(0, -22, 0), HandR = V(-.2f, -.34f, .34f), ElbowR = V(-1, -.6f, 0), WeaponR = V(0, 1, .03f),
        HandL = V(.06f, -.34f, -.2f), ElbowL = V(1, -.1f, -.5f), FootL = V(.11f, 0, .05f), FootR = V(-.11f, 0, 0),
    };

    protected override float Pace => 1;
    protected override (float R, float L) Swing => (.08f, 0);

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.42f);
        o.Bun(.03f, -.185f, .075f, Jade);
        o.Cape(1, Rgb("8E5A42"), .4f);
        o.Cape(0, Rgb("A8714F"), .4f);
        new Wares(o, true).Crutch();
    }
}
