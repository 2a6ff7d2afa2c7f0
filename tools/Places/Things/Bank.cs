using Figures.Shapes;
using static Looks.Noise;

namespace Places.Things;

/// <summary>A river bank. The way leads from the land to a stone at the water. What stands there comes in parts, so that places can choose.</summary>
static class Bank
{
    public const float Radius = 18;
    /// <summary>The river, far ellipse that it is, the stone with the name, and the planks at the water.</summary>
    public static readonly Vector2 River = new(0, -17), RiverSize = new(30, 9.6f), Stone = new(-3.4f, -5.9f), Landing = new(2.6f, -8.6f);

    static readonly Vector2 pine = new(-9.4f, -3.2f);
    // Half the width of the way that stays free for a fight.
    const float Way = 6.4f;

    public static void Save(string folder)
    {
        SaveLand(folder);
        SaveFerry(folder);
        SaveReeds(folder);
        SaveRocks(folder);
        // To fight in: the way leads along z, the middle of the place lies at 10, 14.
        foreach (var name in (string[])["ferry", "reeds", "trail"]) Files.SaveGrid(folder, name, 20, 28, static (x, y) => Abs(x - 10) < Way && IsFree(new(10 - x, y - 14), .5f));
        // To walk in. One may stand anywhere in a cell, so its corners count.
        Files.SaveGrid(folder, "bank", 40, 30, static (x, y) => IsOpen(x - .5f, y - .5f) && IsOpen(x - .5f, y + .5f) && IsOpen(x + .5f, y - .5f) && IsOpen(x + .5f, y + .5f));
    }

    /// <summary>How far the water is, in units; below 0 within it.</summary>
    public static float Shore(Vector2 p) => (((p - River) / RiverSize).Length() - 1) * RiverSize.Y;

    static bool IsFree(Vector2 p, float room) =>
        p.Length() < Radius - 1.5f && Shore(p) > room && Vector2.Distance(p, Stone) > .9f + room && Vector2.Distance(p, pine) > .4f + room;

    /// <summary>Room for somebody who strolls: away from all boulders, and from the landing, which is higher than the ground.</summary>
    /// <remarks>There the bank is turned by an eighth around 22, 15, and x grows to the left of the picture.</remarks>
    static bool IsOpen(float x, float y)
    {
        var p = new Vector2(22 - x - (y - 15), y - 15 - (x - 22)) * Sqrt(.5f);
        return p.Length() < Radius - 1.9f && IsFree(p, .6f) && (p.Y > Landing.Y + 2.3f || Abs(p.X - Landing.X) > 1.4f);
    }

    static void SaveLand(string folder)
    {
        var s = new Shape();
        for (var i = 0; i < 30; i++)
        {
            var angle = (i + .6f * Chance(i, 1)) * Circle / 30;
            var at = new Vector2(Cos(angle), Sin(angle)) * Radius * (1 + .04f * (Chance(i, 3) - .5f));
            if (Shore(at) > .4f) s.Rock(V(at.X, -.8f - .3f * Chance(i, 4), at.Y), V(1.5f + .7f * Chance(i, 5), .7f + .5f * Chance(i, 6), 1), i, 90 - angle * 57.3f);
        }
        // Along the water.
        for (var i = 0; i < 26; i++)
        {
            var x = -15 + 30 * (i + .7f * Chance(i, 11)) / 26;
            s.Rock(V(x, -.08f, River.Y + RiverSize.Y * Sqrt(1 - x * x / (RiverSize.X * RiverSize.X)) - .1f), V(.3f + .3f * Chance(i, 12), .2f + .12f * Chance(i, 13), .28f), i + 60, 40 * Chance(i, 14), 9, 6);
        }
        for (var i = 0; i < 70; i++)
        {
            var at = new Vector2(Chance(i, 31) * 2 - 1, Chance(i, 32) * 2 - 1) * 15;
            if (IsFree(at, .2f) && Abs(at.X) > 4.4f) s.Grass(V(at.X, 0, at.Y), .55f + .5f * Chance(i, 33), i);
        }
        s.Pine(V(pine.X, 0, pine.Y), 1.5f, 1.1f, 8);
        Files.SaveModel(folder, "Field", "Land", s);
    }

    static void SaveFerry(string folder)
    {
        var s = new Shape(100);
        Vector3 wood = Rgb("6A5647"), dark = Rgb("453830"), slate = Rgb("8E887C");
        // The stone: a slab on a foot.
        Site stone = new(s, V(Stone.X, 0, Stone.Y), 8);
        s.Rock(V(Stone.X, -.05f, Stone.Y), V(.95f, .34f, .6f), 71);
        stone.Box(V(0, 1.35f, 0), V(1.12f, 2.5f, .34f), slate, Stuff.Rock, .9f);
        stone.Box(V(0, 1.42f, .17f), V(.8f, 1.9f, .04f), Rgb("C9BFA9"), Stuff.Rock, .96f);
        // A landing of planks, and its posts.
        Site landing = new(s, V(Landing.X, .12f, Landing.Y), 4);
        for (var i = 0; i < 7; i++) landing.Box(V((Chance(i, 1) - .5f) * .16f, 0, 1.7f - i * .5f), V(1.9f, .08f, .42f), Mix(wood, slate, .3f * Chance(i, 2)));
        foreach (var (x, z) in ((float, float)[])[(-.95f, 1.2f), (.95f, 1.2f), (-.95f, -1.4f), (.95f, -1.4f)])
        {
            var foot = landing.Point(V(x, -.5f, z));
            s.Part().Tube([foot, foot + V(.02f, .6f, 0), foot + V(0, 1.15f, .03f)], [.09f, .085f, .08f], dark, [0], sides: 7, round: false);
        }
        Boat(s, V(5.5f, .1f, -9.2f), -62, wood, dark);
        Files.SaveModel(folder, "Field", "Ferry", s);
    }

    /// <summary>A flat boat with both ends drawn up, and a pole in it.</summary>
    static void Boat(Shape s, Vector3 at, float turn, Vector3 wood, Vector3 dark)
    {
        Site boat = new(s, at, turn);
        const int parts = 12;
        var rings = new List<Ring>();
        for (var i = 0; i <= parts; i++)
        {
            float t = i / (float)parts * 2 - 1, wide = .62f * Pow(1 - .86f * t * t * t * t, .8f), lift = .42f * t * t * t * t;
            rings.Add(new(boat.Point(V(0, .12f + lift, t * 2.3f)), boat.Point(V(wide, 0, 0)) - at, V(0, .24f, 0), wood, 0));
        }
        // Its upper half is cut off, so one sees into it.
        s.Part(.9f).Loft(rings, 16, radius: static (a, _) => 1, place: (i, j) =>
        {
            float angle = j * Circle / 16, up = Sin(angle);
            return rings[i].Center + rings[i].X * Cos(angle) * (up > 0 ? .86f : 1) + rings[i].Y * (up > 0 ? .1f : up);
        });
        foreach (var z in (float[])[-1.1f, 0, 1.1f]) boat.Box(V(0, .2f, z), V(1.12f, .05f, .24f), dark);
        s.Part().Tube([boat.Point(V(.2f, .2f, -1.9f)), boat.Point(V(.1f, .5f, .2f)), boat.Point(V(-.1f, .95f, 2.7f))], [.03f, .03f, .025f], dark, [0], sides: 5);
    }

    /// <summary>Reeds on both sides of the way and in the water.</summary>
    static void SaveReeds(string folder)
    {
        var s = new Shape(30);
        for (var i = 0; i < 150; i++)
        {
            float side = i % 2 == 0 ? -1 : 1, x = side * (Way - .7f + 6 * Chance(i, 1) * Chance(i, 2)), z = -8.5f + 17 * Chance(i, 3);
            s.Reed(V(x, 0, z), 1.1f + .9f * Chance(i, 4), i);
        }
        Files.SaveModel(folder, "Field", "Reeds", s);
        s = new Shape(30);
        for (var i = 0; i < 46; i++)
        {
            var x = -13 + 26 * Chance(i, 5);
            if (Abs(x - 4) < 3.4f) continue;
            s.Reed(V(x, 0, River.Y + RiverSize.Y * Sqrt(1 - x * x / (RiverSize.X * RiverSize.X)) - .9f + 1.3f * Chance(i, 6)), .9f + .7f * Chance(i, 7), i);
        }
        Files.SaveModel(folder, "Field", "ShoreReeds", s);
    }

    /// <summary>Needles of rock on both sides of a paved way.</summary>
    static void SaveRocks(string folder)
    {
        var s = new Shape(150);
        for (var i = 0; i < 26; i++)
        {
            float side = i % 2 == 0 ? -1 : 1, x = side * (Way + .9f + 4.5f * Chance(i, 1)), z = -11 + 20 * (i + Chance(i, 2)) / 26, tall = .9f + 2.6f * Chance(i, 3) * Smooth(8, -8, z);
            s.Rock(V(x, tall * .35f, z), V(.6f + .5f * Chance(i, 4), tall, .6f + .4f * Chance(i, 5)), i + 20, 90 * Chance(i, 6));
        }
        for (var i = 0; i < 15; i++)
        {
            Site slab = new(s, V(.9f * Sin(i * .8f), .02f, 11 - i * 1.35f), 30 * (Chance(i, 7) - .5f));
            slab.Box(default, V(1.5f + .5f * Chance(i, 8), .07f, .95f), Rgb("A79F8F") * (.92f + .14f * Chance(i, 9)), Stuff.Rock, .94f);
        }
        Files.SaveModel(folder, "Field", "Rocks", s);
    }
}
