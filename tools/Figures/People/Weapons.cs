/*
 * Builds the meshes of things held in the hand, with the fist at the origin and the length along
 * y. The sword and the glaive pass through Swinging, which pairs the mesh with a Tassel that
 * supplies its skeleton and movement. Rod, Brush and Shield return a bare shape with all its
 * points on bone 0. Threads skins the tassel's mesh to the bones that Tassel makes from the same
 * line.
 */
using Figures.Shapes;

namespace Figures.People;

/// <summary>The heroes' arms, each one bone.</summary>
static class Weapons
{
    // Other numbers than the body's, or the hand would melt into the handle.
    const int FirstPart = 200;

    /// <summary>
    /// Static initializers run from top to bottom, so these colours and the tassel lines must stay
    /// above ThinSword and LongGlaive, whose builders read them.
    /// </summary>
    static readonly Vector3 steel = Rgb("9AA0A0"), wood = Rgb("5E4632"), bronze = Rgb("8A7448"), jade = Rgb("7FA79A");

    /// <summary>
    /// Knot, middle and end of each tassel. Mesh and bones both read these arrays, so moving a
    /// point here keeps them together.
    /// </summary>
    static readonly Vector3[] swordTassel = [V(0, -.1f, 0), V(0, -.25f, 0), V(0, -.44f, 0)], glaiveTassel = [V(0, .93f, .02f), V(0, .8f, .03f), V(0, .64f, .03f)];

    public static Weapon ThinSword { get; } = Swinging("ThinSword", Sword(), swordTassel);
    public static Weapon LongGlaive { get; } = Swinging("Glaive", Glaive(), glaiveTassel);

    /// <summary>
    /// The bone WeaponR and the true for the right hand belong together: the tassel swings after
    /// the bone named here. Skeleton and Follow must come from one Tassel, as the stances are made
    /// for its bones.
    /// </summary>
    static Weapon Swinging(string name, Shape shape, Vector3[] line)
    {
        var tassel = new Tassel(PersonBones.WeaponR, line);
        return new(name, true, shape) { Skeleton = tassel.Skeleton, Follow = tassel.Follow };
    }

    /// <summary>
    /// The length counts from the fist, not from the guard: at 1.02 the blade starts at .09,
    /// narrows from .898 and ends at 1.02. The handle keeps its size.
    /// </summary>
    static Shape Sword(float length = 1.02f)
    {
        var s = new Shape(FirstPart);
        s.Part().Tube([V(0, -.1f, 0), V(0, .07f, 0)], [.017f, .017f], wood, [0], sides: 6);
        s.Tube([V(0, .07f, -.06f), V(0, .085f, 0), V(0, .07f, .06f)], [.016f, .022f, .016f], bronze, [0], sides: 6, rings: 5);
        s.Part().Tube([V(0, .09f, 0), V(0, length * .5f, 0), V(0, length * .88f, 0), V(0, length, 0)], [.033f, .031f, .028f, .003f], Rgb("D9DAD2"), [0],
            Vector3.UnitZ, .25f, 6, 9, round: false);
        Threads(s, swordTassel, .02f, Rgb("8E4F58"));
        return s;
    }

    static Shape Glaive()
    {
        var s = new Shape(FirstPart);
        s.Part().Tube([V(0, -.95f, 0), V(0, 0, 0), V(0, .95f, 0)], [.019f, .021f, .019f], Rgb("463429"), [0], sides: 7, rings: 4);
        s.Tube([V(0, -.93f, 0), V(0, -1.05f, 0)], [.026f, .006f], steel, [0], sides: 7);
        // The bronze collar covers the gap between the shaft's end at .95 and the blade's start at
        // .98.
        s.Part().Blob(V(0, .95f, 0), V(.034f, .05f, .034f), bronze, 0, around: 9, down: 6);
        s.Part().Tube([V(0, .98f, 0), V(0, 1.13f, .035f), V(0, 1.31f, .03f), V(0, 1.51f, -.06f)], [.035f, .075f, .062f, .004f], Rgb("CDD2CF"), [0],
            Vector3.UnitZ, .16f, 8, 12, round: false);
        Threads(s, glaiveTassel, .021f, Rgb("E9DCCB"), 3);
        return s;
    }

    public static Shape Rod()
    {
        var s = new Shape(FirstPart);
        s.Part().Tube([V(0, -.12f, 0), V(0, .1f, 0)], [.02f, .02f], wood, [0], sides: 6);
        // The 38 radians make about six ridges along the head; the 12 rings sample them, so change
        // both together.
        s.Part().Tube([V(0, .1f, 0), V(0, .4f, 0), V(0, .74f, 0)], [.034f, .048f, .036f], Rgb("6E6A60"), [0], sides: 6, rings: 12, radius: (_, t) => 1 + .12f * Sin(t * 38));
        s.Blob(V(0, .1f, 0), V(.06f, .02f, .06f), bronze, 0, around: 8, down: 5);
        return s;
    }

    /// <summary>A writing brush as tall as its bearer.</summary>
    public static Shape Brush()
    {
        var s = new Shape(FirstPart);
        s.Part().Tube([V(0, -.78f, 0), V(0, .6f, 0)], [.022f, .026f], Rgb("4B3A30"), [0]);
        s.Tube([V(0, -.78f, 0), V(0, -.84f, 0)], [.03f, .02f], jade, [0]);
        s.Part().Tube([V(0, .6f, 0), V(0, .7f, 0)], [.034f, .04f], jade, [0], sides: 9);
        // Ink begins a quarter of the way up the hair and is full from the middle on. The sine
        // shifts that border by up to .05 in three waves, so it looks soaked, not cut.
        s.Part().Tube([V(0, .71f, 0), V(0, .81f, 0), V(0, .95f, 0), V(0, 1.13f, 0)], [.045f, .08f, .062f, .003f], Rgb("E9E0CC"), [0], sides: 10, rings: 12, round: false,
            paint: (a, t, c) => Mix(c, Rgb("24211F"), Smooth(.25f, .5f, t + .05f * Sin(a * 3))));
        return s;
    }

    /// <summary>A tortoise's plate. It stands in front of the fist: away from the arm is +z.</summary>
    public static Shape Shield()
    {
        var s = new Shape(FirstPart + 20);
        Vector3 rim = Rgb("3F3A33"), plate = Rgb("6F6A54");
        Ring R(float z, float r, Vector3 c) => new(V(0, .04f, .1f + z), V(r * .74f, 0, 0), V(0, r * 1.02f, 0), c, 0);
        // Draws the outline in at 0, 60, 120 degrees and so on, and lets it bulge halfway between.
        static float Six(float a, float _) => 1 - .045f * Cos(a * 6);
        s.Part().Loft([R(-.05f, .5f, rim), R(-.04f, .62f, rim), R(0, .645f, rim), R(.035f, .6f, rim)], 24, radius: Six);
        s.Part().Loft([R(.03f, .575f, plate), R(.075f, .47f, plate), R(.11f, .3f, plate), R(.125f, .04f, plate)], 24, radius: Six);
        for (var i = 0; i < 6; i++)
        {
            // The plates sit on the bulges of Six, at 30 degrees and every 60 after. The first has
            // its centre at (.256, .244, .182), and Arc tips its thin axis outwards to follow the
            // dome.
            var a = i * PI / 3 + PI / 6;
            var d = V(Cos(a) * .74f, Sin(a) * 1.02f, 0);
            s.Part(.5f).Blob(d * .4f + V(0, .04f, .182f), V(.13f, .03f, .13f), Rgb("8B8468"), 0, Arc(Vector3.UnitY, V(0, 0, 1) + d * .25f), around: 6, down: 6, facets: true);
        }
        s.Part(.7f).Blob(V(0, .04f, .225f), V(.17f, .045f, .17f), Rgb("A39B78"), 0, Arc(Vector3.UnitY, Vector3.UnitZ), around: 6, down: 6, facets: true);
        return s;
    }

    /// <summary>A bunch of threads along the line that its bones swing.</summary>
    static void Threads(Shape s, Vector3[] line, float width, Vector3 color, int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            // A single bunch hangs exactly on the line. Several share the knot and spread below
            // it, 2.1 radians or about 120 degrees apart.
            var aside = V(Sin(i * 2.1f + 1), 0, Cos(i * 2.1f + 1)) * (count > 1 ? width * .9f : 0);
            s.Part(.6f).Tube([line[0], line[1] + aside * .6f, line[2] + aside], [width * .5f, width, width * .15f], color, People.Tassel.Skins, V(0, .2f, 1), .4f, 6, 7);
        }
    }
}
