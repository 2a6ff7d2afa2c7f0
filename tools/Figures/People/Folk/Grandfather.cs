/*
 * Gives an old man his build, resting pose and slow walk, and leaves the making of clips to
 * Villager. He carries no Wares, so Wear adds only hair, bun, beard and moustache. The beard needs
 * the line that Dress puts into Hair.
 */
namespace Figures.People.Folk;

/// <summary>A white beard down to the sash, and both hands free for talking.</summary>
sealed class Grandfather : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = .98f, Bulk = .96f, Shoulder = .175f, Skin = Rgb("DDB592"), Hair = Rgb("D6D2C8"), Robe = Rgb("8C8676"), Lining = Rgb("E3DAC6"), Trim = Rgb("4F4A44"), Band = Rgb("6E6658"), Hem = Rgb("6C675B"),
        Legs = Rgb("5E584C"), Boots = Rgb("3A3530"), Sash = Rgb("4F4A44"), Skirt = .95f, Flare = .2f, Folds = 7,
    };

    protected override Pose Stand { get; } = new()
    {
        HipTurn = V(0, 4, 0), Chest = V(0, 10, 0), Head = V(0, -8, 0), HandR = V(-.08f, -.4f, -.2f), ElbowR = V(-1, -.1f, -.5f), HandL = V(.05f, -.38f, -.22f), ElbowL = V(1, -.1f, -.5f),
    };

    /// <summary>
    /// Strolls.Walk makes a round of .68 / (1.1 * .6), about 1.03 seconds, from this, against .81
    /// at Villager's 1.4.
    /// </summary>
    protected override float Pace => 1.1f;
    /// <summary>
    /// Without swing the hands stay behind him as Stand has them, but for the small lift that Walk
    /// adds.
    /// </summary>
    protected override (float R, float L) Swing => (0, 0);

    public override Dress Dress(Joints r) => new() { Hair = Wardrobe.BeardLine(r, .36f) };

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.62f, .99f);
        o.Bun(.2f, -.05f, .05f, Wood);
        o.Beard(d.Hair!, .066f);
        o.Moustache(.06f);
    }
}
