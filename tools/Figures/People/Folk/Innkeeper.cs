/*
 * Builds a stout villager with a teapot in his right hand. His apron is made like a sash end:
 * Dress lays a line from the front of the hip into TailL, and Wear draws a broad ribbon along it.
 * Both must use the same slot, since Wear takes it as never null.
 */
using static Figures.People.PersonBones;

namespace Figures.People.Folk;

/// <summary>Round as his teapot, with cap and apron.</summary>
sealed class Innkeeper : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = 1, Bulk = 1.36f, Shoulder = .2f, Head = 1.14f, Skin = Rgb("E6C09C"), Robe = Rgb("8A4B36"), Lining = Rgb("E4D7BE"), Trim = Rgb("E9DEC8"), Band = Rgb("C9A56A"), Hem = Rgb("6A3A2B"),
        Legs = Rgb("4F443B"), Boots = Rgb("2F2925"), Sash = Rgb("3F3029"), Jewel = Rgb("D0A24A"), Skirt = .74f, Flare = .1f, Folds = 5, FoldDepth = .06f,
    };

    protected override Pose Stand { get; } = new()
    {
        Chest = V(0, -6, 0), Head = V(0, 4, 4), HandR = V(-.3f, -.28f, .3f), ElbowR = V(-1, -.7f, -.2f), HandL = V(.12f, -.3f, .3f), ElbowL = V(1, -.6f, -.1f),
    };

    protected override (float R, float L) Swing => (.05f, .1f);

    /// <summary>
    /// Starts .2 before the hip and goes forwards by a third of its fall, which leads the apron
    /// over the skirt and not through it.
    /// </summary>
    public override Dress Dress(Joints r) => new() { TailL = new(Outfit.Waving(r.AtHip(0, .09f, .2f), V(0, -1, .34f), .6f, TailLength, .005f, 0, 0)) { Free = .1f, Flutter = .02f } };

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.5f);
        o.Cap(Rgb("3A3431"), Rgb("8A4B36"));
        o.Moustache(.062f);
        // Five times as wide as the Storyteller's cap ribbons, and UnitX lays that width across
        // the body.
        o.Ribbon(d.TailL!, .17f, Rgb("E2D6BD"), Rgb("CDBE9F"), .85f, .07f, Vector3.UnitX);
        new Wares(o, true).Teapot();
    }
}
