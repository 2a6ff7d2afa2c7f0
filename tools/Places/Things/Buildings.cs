/*
 * Puts together the buildings and stone furniture of a place from boxes, tubes and lofts, all
 * added to the Shape of the caller, who saves it. A Site takes measures relative to the building
 * and handles its place and turn, while tubes and lofts go straight to the Shape and need points
 * of the scene. Boxes are given by their middle and full size, and many overlap on purpose so that
 * no gap shows. Chimney belongs to a House and has to get the same place and turn.
 */
using Figures.Shapes;
using static Looks.Noise;

namespace Places.Things;

static class Buildings
{
    /// <summary>
    /// Base colours; the methods multiply them to get lighter or darker parts, such as stone * .75
    /// for the top of the chimney.
    /// </summary>
    static readonly Vector3 plaster = Rgb("E3D9C4"), wood = Rgb("5A463A"), darkWood = Rgb("3C302A"), tiles = Rgb("6E7272"), stone = Rgb("9B9385"), window = Rgb("CDBB94");

    /// <summary>White walls between dark posts, a door and two lattice windows in front.</summary>
    public static void House(this Shape shape, Vector3 at, float turn, float width, float depth, int seed)
    {
        Site s = new(shape, at, turn);
        // The seed alone decides height, tint and roof, so houses of equal size differ by it. The
        // walls stand from .2 to wall + .2, where the roof begins.
        float wall = 2 + .3f * Chance(seed, 1), w = width / 2, d = depth / 2;
        s.Box(V(0, .1f, 0), V(width + .7f, .3f, depth + .7f), stone, Stuff.Rock, .98f);
        s.Box(V(0, wall / 2 + .2f, 0), V(width, wall, depth), plaster * (.96f + .06f * Chance(seed, 2)));
        for (var i = 0; i < 4; i++)
        {
            // Four posts make three bays. For a width of 6 they stand at -3, -1, 1 and 3, which
            // leaves the door the middle bay and puts the windows at -2 and 2.
            var x = -w + i * width / 3;
            s.Box(V(x, wall / 2 + .2f, d + .03f), V(.16f, wall, .16f), wood);
            s.Box(V(x, wall / 2 + .2f, -d - .03f), V(.16f, wall, .16f), wood);
        }
        s.Box(V(0, wall + .1f, d + .04f), V(width + .2f, .2f, .14f), wood);
        s.Box(V(0, .55f, d + .02f), V(width, .12f, .1f), wood);
        s.Box(V(0, .95f, d + .05f), V(width / 3 - .3f, 1.5f, .08f), darkWood);
        // Its back edge, at d + .35, meets the edge of the foundation.
        s.Box(V(0, .22f, d + .65f), V(width / 3, .18f, .6f), stone, Stuff.Rock);
        foreach (var side in (int[])[-1, 1])
        {
            var x = side * width / 3;
            // Pane, upright bars and crossbar end at d + .07, d + .095 and d + .1, so that no two
            // faces fall together and flicker. The width must be above 1.8, or the spacing of the
            // bars turns over.
            s.Box(V(x, 1.35f, d + .04f), V(width / 3 - .5f, .9f, .06f), window);
            for (var i = 0; i < 4; i++) s.Box(V(x + (i - 1.5f) * (width / 3 - .6f) / 4, 1.35f, d + .08f), V(.04f, .9f, .03f), darkWood);
            s.Box(V(x, 1.35f, d + .085f), V(width / 3 - .5f, .04f, .03f), darkWood);
        }
        s.Roof(V(0, wall + .2f, 0), width + 1.5f, depth + 1.5f, 1.35f + .3f * Chance(seed, 3), width * .62f, tiles * (.9f + .2f * Chance(seed, 4)));
    }

    /// <summary>Four pillars, three roofs, a board for the name.</summary>
    public static void Gate(this Shape shape, Vector3 at, float turn)
    {
        Site s = new(shape, at, turn);
        // The pillars start at .4, inside their foot blocks, and end at 3.4 and 4.4, which is .1
        // above the base of the roof over them.
        foreach (var (x, tall) in ((float, float)[])[(-3.3f, 3), (-1.6f, 4), (1.6f, 4), (3.3f, 3)])
        {
            s.Box(V(x, .25f, 0), V(.8f, .6f, 1), stone, Stuff.Rock, .8f);
            var foot = s.Point(V(x, .4f, 0));
            shape.Part().Tube([foot, foot + V(0, tall / 2, 0), foot + V(0, tall, 0)], [.19f, .175f, .165f], wood, [0], sides: 10, round: false);
        }
        s.Box(V(0, 3.3f, 0), V(3.6f, .28f, .24f), wood);
        s.Box(V(0, 4.1f, 0), V(3.9f, .24f, .28f), darkWood);
        // Fits between the two beams, which leave free the height from 3.44 to 3.98.
        s.Box(V(0, 3.7f, .1f), V(1.5f, .5f, .1f), Rgb("2B2723"));
        s.Box(V(0, 3.7f, .16f), V(1.3f, .34f, .03f), window);
        foreach (var side in (int[])[-1, 1])
        {
            // The middle between pillars at 1.6 and 3.3 is 2.45. They are 1.7 apart, so a beam of
            // 1.8 reaches into both.
            s.Box(V(side * 2.45f, 2.5f, 0), V(1.8f, .24f, .2f), wood);
            s.Box(V(side * 2.45f, 3.15f, 0), V(2, .2f, .24f), darkWood);
            s.Roof(V(side * 2.6f, 3.3f, 0), 2.5f, 1.5f, .6f, 1.3f, tiles);
        }
        s.Roof(V(0, 4.3f, 0), 4.8f, 1.9f, .85f, 2.8f, tiles * .92f);
    }

    /// <summary>For a statue.</summary>
    public static void Pedestal(this Shape shape, Vector3 at, float tall)
    {
        Site s = new(shape, at, 0);
        s.Box(V(0, .06f, 0), V(1.3f, .16f, 1.3f), stone * .9f, Stuff.Rock, .96f);
        // Reaches from .1 to tall, and the plate below ends at tall too, so a statue can be set at
        // exactly that height. Tall must be above .1.
        s.Box(V(0, tall / 2 + .05f, 0), V(1.02f, tall - .1f, 1.02f), stone, Stuff.Rock, .94f);
        s.Box(V(0, tall - .04f, 0), V(1.14f, .08f, 1.14f), stone * 1.05f, Stuff.Rock);
    }

    /// <summary>A lantern of stone beside a path.</summary>
    public static void Lantern(this Shape shape, Vector3 at)
    {
        // The parts are stacked from the ground up: the shaft reaches into foot and light, and the
        // cap begins at 1.25, where the light ends.
        Site s = new(shape, at, 20);
        s.Box(V(0, .1f, 0), V(.5f, .2f, .5f), stone, Stuff.Rock, .8f);
        s.Box(V(0, .55f, 0), V(.2f, .8f, .2f), stone, Stuff.Rock);
        s.Box(V(0, 1.08f, 0), V(.42f, .34f, .42f), Rgb("E9D9A8"));
        s.Box(V(0, 1.36f, 0), V(.7f, .22f, .7f), stone * .85f, Stuff.Rock, .25f);
    }

    /// <summary>Through the roof of a house that stands there.</summary>
    public static void Chimney(this Shape shape, Vector3 house, float turn)
    {
        Site s = new(shape, house, turn);
        // The offsets are fixed and know nothing of the size of the house, so its roof must cover
        // the point 1.4 to the side and .7 to the back. The shaft runs from 3 to 4.
        s.Box(V(1.4f, 3.5f, -.7f), V(.46f, 1, .46f), stone * .92f, Stuff.Rock, .92f);
        s.Box(V(1.4f, 4, -.7f), V(.56f, .1f, .56f), stone * .75f, Stuff.Rock);
    }

    /// <summary>A bronze bowl for incense, on three legs.</summary>
    public static void Burner(this Shape shape, Vector3 at)
    {
        Vector3 bronze = Rgb("77704F"), patina = Rgb("6C8073"), ash = Rgb("B9B0A0");
        Ring Level(float y, float radius, Vector3 color) => new(at + V(0, y, 0), V(radius, 0, 0), V(0, 0, -radius), color, 0);
        new Site(shape, at, 0).Box(V(0, .08f, 0), V(1.05f, .16f, 1.05f), stone, Stuff.Rock, .94f);
        // The rings climb the outside to .95, then turn inward and down to .88. That gives the
        // bowl a rim, an inner wall and a bed of ash in one piece, so their order matters.
        shape.Part(1, Stuff.Rock).Loft([Level(.42f, .16f, bronze * .8f), Level(.5f, .33f, bronze), Level(.66f, .4f, patina), Level(.84f, .36f, bronze), Level(.92f, .4f, bronze * 1.1f), Level(.95f, .4f, patina), Level(.93f, .33f, bronze * .6f), Level(.88f, .3f, ash)], 16);
        for (var i = 0; i < 3; i++)
        {
            // One direction serves a leg and a stick of incense, a third of a circle apart from
            // the next. The leg ends at .15, just inside the base, and the stick starts at .86,
            // just under the ash.
            var out_ = V(Cos(i * Circle / 3 + .5f), 0, Sin(i * Circle / 3 + .5f));
            shape.Part(.8f, Stuff.Rock).Tube([at + out_ * .26f + V(0, .52f, 0), at + out_ * .36f + V(0, .34f, 0), at + out_ * .32f + V(0, .15f, 0)], [.07f, .05f, .055f], bronze, [0], sides: 7, rings: 6);
            shape.Part(.5f).Tube([at + out_ * .08f + V(0, .86f, 0), at + out_ * .1f + V(0, 1.2f, 0)], [.012f, .008f], Rgb("A8402C"), [0], sides: 4, rings: 2);
        }
        foreach (var side in (int[])[-1, 1])
            shape.Part(.8f, Stuff.Rock).Tube([at + V(side * .38f, .92f, -.12f), at + V(side * .44f, 1.16f, -.1f), at + V(side * .44f, 1.16f, .1f), at + V(side * .38f, .92f, .12f)], [.035f, .035f], bronze, [0], sides: 6, rings: 9);
    }
}
