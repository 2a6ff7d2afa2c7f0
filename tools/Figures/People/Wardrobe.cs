/*
 * Adds clothing and hair to an outfit's shape by appending lofts, tubes and blobs to o.Shape.
 * Positions come from the rest joints through AtHead and AtChest, and skinning ties the pieces to
 * the head, the chest or, at a cape's edge, the arms. Level makes the flat rings that hat,
 * headband and cap are stacked from. A beard takes two steps: BeardLine lays out the line, then
 * Beard hangs the hair on it.
 */
using Figures.Shapes;
using static Figures.People.PersonBones;

namespace Figures.People;

/// <summary>What more than one person wears.</summary>
static class Wardrobe
{
    /// <summary>Wider than the shoulders, with its strap.</summary>
    public static void StrawHat(this Outfit o)
    {
        var r = o.R;
        Vector3 straw = Rgb("C3A66E"), dark = Rgb("8E7446");
        Ring Hat(float y, float radius, Vector3 color) => Level(o, y, radius, radius, -.02f, color);
        // The rings run from the brim's dark underside over its edge to the tip. Adding .5 before
        // the cast rounds to the nearest of 24 columns, so an angle a hair short of its column
        // still gets the right shade; odd columns are a tenth darker.
        o.Shape.Part().Loft([Hat(.085f, .36f, dark * .6f), Hat(.078f, .375f, dark), Hat(.095f, .372f, straw), Hat(.17f, .24f, straw), Hat(.235f, .12f, straw), Hat(.285f, .03f, dark), Hat(.3f, .008f, dark)],
            24, radius: (a, _) => 1 + .012f * Sin(a * 12), color: (a, _, c) => ((int)(a / Circle * 24 + .5f) & 1) == 0 ? c * .9f : c);
        o.Shape.Part(.5f).Tube([r.AtHead(-.13f, .08f, .02f), r.AtHead(-.09f, -.13f, .06f), r.AtHead(0, -.185f, .07f), r.AtHead(.09f, -.13f, .06f), r.AtHead(.13f, .08f, .02f)],
            [.007f, .007f], Rgb("4A3A28"), [Head], sides: 5);
    }

    /// <summary>Straw or wool round the shoulders; the lower edge gives a little with the arms.</summary>
    /// <param name="layer">0 or 1, which hangs lower.</param>
    public static void Cape(this Outfit o, int layer, Vector3 color, float ragged = 1)
    {
        var r = o.R;
        float wide = layer == 0 ? 1 : 1.1f, length = layer == 0 ? .17f : .3f, top = .18f - layer * .02f;
        Ring Row(float y, float x, float z, float forward) => new(r.AtChest(0, y, forward), V(x, 0, 0), V(0, 0, -z), color, Chest);
        // With t at 1 on the hem, a point straight out to the side follows its arm by .45, while
        // front and back, where the cosine is under .35, stay on the chest. The weight is 0 where
        // the choice flips from ArmL to ArmR, so the cloth doesn't tear there. Layer 0 ends at
        // height .02, layer 1 at -.13.
        o.Shape.Part().Loft([Row(.215f, .06f, .06f, 0), Row(top, .155f * wide, .125f * wide, -.005f), Row(top + .01f - length / 2, .238f * wide, .19f * wide, -.015f), Row(top + .01f - length, .268f * wide, .225f * wide, -.03f)],
            30, radius: (a, t) => 1 + (.02f + .05f * t) * ragged * Sin(a * 11 + layer),
            skin: (a, t) => Skin.Mix(Chest, Cos(a) > 0 ? ArmL : ArmR, .45f * t * Smooth(.35f, .95f, Math.Abs(Cos(a)))));
    }

    public static void Headband(this Outfit o, Vector3 color) =>
        o.Shape.Part(.5f).Loft([Level(o, .055f, .15f, .156f, -.002f, color), Level(o, .095f, .146f, .152f, -.004f, color)], 16);

    /// <summary>A knot of hair with a pin through it.</summary>
    public static void Bun(this Outfit o, float up, float back, float size, Vector3 pin)
    {
        o.Shape.Part().Blob(o.R.AtHead(0, up, back), V(size, size * 1.08f, size), o.Look.Hair, Head, around: 9, down: 7);
        // The pin reaches 1.7 sizes to either side, so both ends stick out of the knot.
        o.Shape.Tube([o.R.AtHead(-size * 1.7f, up, back), o.R.AtHead(size * 1.7f, up + .01f, back)], [.01f, .01f], pin, [Head], sides: 6);
    }

    /// <summary>Over the upper lip, its ends hanging.</summary>
    public static void Moustache(this Outfit o, float wide = .05f)
    {
        // Pressure belongs to the shape, not to this one tube, and is not set back here.
        o.Shape.Pressure = 0;
        o.Shape.Tube([o.R.AtHead(-wide, -.09f, .112f), o.R.AtHead(0, -.07f, .132f), o.R.AtHead(wide, -.09f, .112f)], [.005f, .014f, .005f], o.Look.Hair, [Head], sides: 6);
    }

    /// <summary>Four joints and a tip from the chin down.</summary>
    public static Line BeardLine(Joints r, float length) => new([.. Enumerable.Range(0, 5).Select(i => r.AtHead(0, -.1f - length * i / 4, .1f + .01f * Sin(i)))]) { Spring = 5, Free = .15f, Flutter = .05f, Through = true };

    /// <summary>
    /// The five widths match the five points of BeardLine, fullest at the second and almost nothing
    /// at the tip.
    /// </summary>
    public static void Beard(this Outfit o, Line line, float wide) =>
        o.Lock(line, [wide * .9f, wide, wide * .85f, wide * .55f, .006f], o.Look.Hair, .62f, Vector3.UnitX, static (a, _) => 1 + .12f * Sin(a * 5));

    /// <summary>A flat round cap or the rim of one.</summary>
    public static void Cap(this Outfit o, Vector3 color, Vector3 rim, float tall = .1f)
    {
        // The rings at .108 and .109 lie nearly at one height, which gives a small ledge and a
        // sharp change from rim to cap colour.
        o.Shape.Part().Loft([Level(o, .07f, .152f, .158f, -.005f, rim), Level(o, .108f, .153f, .159f, -.008f, rim), Level(o, .109f, .148f, .154f, -.008f, color), Level(o, .11f + tall * .7f, .135f, .14f, -.015f, color),
            Level(o, .11f + tall, .07f, .075f, -.015f, color)], 16);
        o.Shape.Blob(o.R.AtHead(0, .115f + tall, -.015f), V(.02f, .018f, .02f), rim, Head, around: 7, down: 5);
    }

    /// <summary>
    /// Only the radii grow with Look.Head here; y and forward go to AtHead as they are.
    /// </summary>
    static Ring Level(Outfit o, float y, float x, float z, float forward, Vector3 color) =>
        new(o.R.AtHead(0, y, forward), V(x * o.Look.Head, 0, 0), V(0, 0, -z * o.Look.Head), color, Head);
}
