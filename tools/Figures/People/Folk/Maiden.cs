/*
 * Builds a villager with two plaits and a basket in her left hand, and serves as base for others
 * of her kind. Dress makes one line for each plait and Wear covers them with hair and bands. Wear
 * reads Look and Goods through the virtual properties, so a derived class changes colours and
 * wares without overriding it.
 */
using static Figures.People.PersonBones;

namespace Figures.People.Folk;

/// <summary>A green skirt, two plaits with red bands, a basket of flowers.</summary>
class Maiden : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = .94f, Bulk = .9f, Shoulder = .16f, Head = 1.12f, Female = true, Skin = Rgb("F2D9C0"), Hair = Rgb("3A2E27"), Robe = Rgb("9DB08A"), Lining = Rgb("F6EEDD"), Trim = Rgb("F6EEDD"), Band = Rgb("C8563F"), Hem = Rgb("F1E6D0"),
        Legs = Rgb("D8D0BC"), Boots = Rgb("7A4A3A"), Sash = Rgb("C8563F"), Skirt = .86f, Flare = .28f, Folds = 8, FoldDepth = .12f,
    };

    protected override Pose Stand { get; } = new()
    {
        Hip = V(-.02f, 0, 0), HipTurn = V(5, 0, -2), Chest = V(-4, -2, 3), Head = V(-6, 2, 6), HandL = V(.22f, -.28f, .24f), ElbowL = V(1, -.8f, -.2f), HandR = V(-.26f, -.46f, .1f), FootR = V(-.09f, 0, 0), FootL = V(.1f, 0, .04f),
    };

    /// <summary>
    /// Colours of the heap in the basket, used in turn. There must be at least one, because
    /// Wares.Heap divides by their number.
    /// </summary>
    protected virtual Vector3[] Goods => [Rgb("D9654B"), Rgb("F3E6C8"), Rgb("E0AE4A"), Rgb("7F9A6A")];
    protected override float Pace => 1.5f;
    /// <summary>
    /// The left hand holds the basket and stays almost calm; the right one swings freely.
    /// </summary>
    protected override (float R, float L) Swing => (.18f, .03f);

    public override Dress Dress(Joints r) => new() { RibbonR = Plait(r, -1), RibbonL = Plait(r, 1) };

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.36f, 1.01f);
        foreach (var (line, s) in ((Line, int)[])[(d.RibbonR!, -1), (d.RibbonL!, 1)])
        {
            // One thickness for each of the five points of Plait. The sine swells the hair like a
            // braid: 34 radians make about 5.4 waves while t goes from 0 to 1.
            o.Lock(line, [.04f, .046f, .044f, .036f, .02f], Look.Hair, .9f, radius: static (_, t) => 1 + .16f * Sin(t * 34));
            o.Shape.Part(.5f).Blob(o.R.AtHead(s * .125f, -.07f, -.06f), V(.036f, .03f, .036f), Look.Band, Head, around: 8, down: 5);
        }
        new Wares(o, false).Basket(Goods);
    }

    /// <summary>
    /// The sign s mirrors the points, -1 being her right side. It is the Phase too, so the plaits
    /// do not flutter in step.
    /// </summary>
    static Line Plait(Joints r, int s) =>
        new(r.AtHead(s * .12f, -.05f, -.06f), r.AtHead(s * .15f, -.15f, -.04f), r.AtHead(s * .155f, -.26f, -.005f), r.AtHead(s * .15f, -.37f, .02f), r.AtHead(s * .145f, -.47f, .03f)) { Free = .35f, Flutter = .04f, Phase = s };
}
