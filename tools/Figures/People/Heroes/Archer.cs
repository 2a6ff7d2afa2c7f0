using Figures.Clips;
using Figures.Shapes;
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
        Vector3 straw = Rgb("C3A66E"), dark = Rgb("8E7446");
        o.Face.Hair(.45f);
        Ring Hat(float y, float radius, Vector3 color) => new(r.AtHead(0, y, -.02f), V(radius * Look.Head, 0, 0), V(0, 0, -radius * Look.Head), color, Head);
        o.Shape.Part().Loft([Hat(.085f, .36f, dark * .6f), Hat(.078f, .375f, dark), Hat(.095f, .372f, straw), Hat(.17f, .24f, straw), Hat(.235f, .12f, straw), Hat(.285f, .03f, dark), Hat(.3f, .008f, dark)],
            24, radius: (a, _) => 1 + .012f * Sin(a * 12), color: (a, _, c) => ((int)(a / Circle * 24 + .5f) & 1) == 0 ? c * .9f : c);
        o.Shape.Part(.5f).Tube([r.AtHead(-.13f, .08f, .02f), r.AtHead(-.09f, -.13f, .06f), r.AtHead(0, -.185f, .07f), r.AtHead(.09f, -.13f, .06f), r.AtHead(.13f, .08f, .02f)],
            [.007f, .007f], Rgb("4A3A28"), [Head], sides: 5);
        for (var i = 0; i < 2; i++) Cape(o, i);

        Vector3 low = r.AtChest(-.17f, -.22f, -.24f), high = r.AtChest(.1f, .2f, -.28f), up = Unit(high - low);
        o.Shape.Part().Tube([low, high], [.055f, .065f], Wood, [Chest], sides: 9);
        for (var i = 0; i < 4; i++)
        {
            var at = high + V((i - 1.5f) * .03f, .02f * (i & 1), .02f * (i % 3 - 1));
            o.Shape.Part().Tube([at, at + up * .16f], [.018f, .022f], White, [Chest], flat: .3f, sides: 5);
        }
        o.Ribbon(d.TailR!, .04f, Look.Sash);
    }

    // Layers of straw; the lower edge gives a little with the arms.
    static void Cape(Outfit o, int layer)
    {
        var r = o.R;
        float wide = layer == 0 ? 1 : 1.1f, length = layer == 0 ? .17f : .3f, top = .18f - layer * .02f;
        Ring Row(float y, float x, float z, float forward) => new(r.AtChest(0, y, forward), V(x, 0, 0), V(0, 0, -z), layer == 0 ? Rgb("9A8A58") : Rgb("7E7248"), Chest);
        o.Shape.Part().Loft([Row(.215f, .06f, .06f, 0), Row(top, .155f * wide, .125f * wide, -.005f), Row(top + .01f - length / 2, .238f * wide, .19f * wide, -.015f), Row(top + .01f - length, .268f * wide, .225f * wide, -.03f)],
            30, radius: (a, t) => 1 + (.02f + .05f * t) * Sin(a * 11 + layer),
            skin: (a, t) => Skin.Mix(Chest, Cos(a) > 0 ? ArmL : ArmR, .45f * t * Smooth(.35f, .95f, Math.Abs(Cos(a)))));
    }
}
