/*
 * Builds the things people hold, out of tubes, blobs and lofts added to the outfit's shape. An
 * instance serves one hand: the constructor picks its weapon bone and grip, and each public method
 * adds one article there. Measures are taken from the grip through At, and the pose later turns
 * the whole article with the bone. Basket and CarryingPole share Bowl and Heap.
 */
using Figures.Shapes;

namespace Figures.People.Folk;

/// <summary>What somebody carries: it goes with the hand, points to +y and has its front at +z.</summary>
sealed class Wares(Outfit o, bool right)
{
    static readonly Vector3 wood = Rgb("6B4E38"), bamboo = Rgb("A88B55"), paper = Rgb("F1E8D6"), ink = Rgb("2B2723"), red = Rgb("B5432E");

    /// <summary>
    /// Must be of the same side as grip, or the article would be built at one hand and move with
    /// the other.
    /// </summary>
    readonly int hand = right ? PersonBones.WeaponR : PersonBones.WeaponL;
    readonly Vector3 grip = PersonRig.Grip(right ? o.R.Arms.R : o.R.Arms.L);

    /// <summary>
    /// Zero is the middle of the fist, so negative y lies below the hand and positive y above it.
    /// </summary>
    Vector3 At(float x, float y, float z = 0) => grip + V(x, y, z);

    /// <summary>A stick that grew crooked.</summary>
    public void Crutch() =>
        o.Shape.Part().Tube([At(0, -.86f), At(.015f, -.3f, .01f), At(-.01f, .12f), At(.03f, .26f, .02f), At(0, .33f, .07f)], [.015f, .018f, .02f, .026f, .034f], wood, [hand], sides: 7);

    public void Staff() => o.Shape.Part().Tube([At(0, -.95f), At(0, 1)], [.021f, .021f], bamboo, [hand], sides: 7, rings: 4);

    public void Spade()
    {
        o.Shape.Part().Tube([At(0, -.95f), At(0, .62f)], [.019f, .019f], wood, [hand], sides: 7, rings: 3);
        // The blade starts at .6, inside the shaft that ends at .62, so no gap shows. Flattened to
        // .16 of its width, it faces +z.
        o.Shape.Part().Tube([At(0, .6f), At(0, .7f), At(0, .9f), At(0, 1)], [.035f, .1f, .095f, .02f], Rgb("8A8F8E"), [hand], Vector3.UnitX, .16f, 8, 9, round: false);
    }

    /// <summary>Open, with ribs at its foot.</summary>
    public void FoldingFan()
    {
        // The middle lies at .17 and the half length is .12, so the paper reaches from .05 to .29.
        // The ribs reach from 0 to .07 and cover its lower edge.
        Sector(.17f, .12f, paper, Rgb("DCCDB0"));
        Sector(.035f, .035f, wood, wood);

        void Sector(float from, float half, Vector3 one, Vector3 two)
        {
            // Eleven rings, .2 radians apart, open the fan from -1 to 1 radian, about 115 degrees,
            // with ring 5 straight up.
            Ring[] rings = [.. Enumerable.Range(0, 11).Select(i =>
            {
                var way = V(Sin((i - 5) * .2f), Cos((i - 5) * .2f), 0);
                // Every other ring stands .004 further forward in the second colour, which gives
                // the folds.
                return new Ring(At(0, 0, .004f * (i & 1)) + way * from, way * half, V(0, 0, .005f), (i & 1) == 0 ? one : two, hand);
            })];
            o.Shape.Part(.6f).Loft(rings, 6);
        }
    }

    /// <summary>Silk on a ring, with one blossom.</summary>
    public void RoundFan()
    {
        o.Shape.Part(.6f).Tube([At(0, -.1f), At(0, .14f)], [.011f, .009f], wood, [hand], sides: 6);
        // The silk begins at .27 - .15 = .12, a little below the stick's end at .14, so the two
        // hold together.
        o.Shape.Part(.8f).Blob(At(0, .27f), V(.145f, .15f, .009f), paper, hand, around: 16, down: 8);
        foreach (var (x, y, size) in ((float, float, float)[])[(.03f, .29f, .036f), (-.025f, .25f, .026f), (.05f, .23f, .02f)])
            o.Shape.Flat().Blob(At(x, y, .004f), V(size, size, .009f), red, hand, around: 7, down: 4);
        o.Shape.Flat().Tube([At(-.09f, .17f, .007f), At(-.02f, .22f, .008f), At(.05f, .31f, .007f)], [.005f, .004f], ink, [hand], sides: 4);
    }

    /// <summary>Hangs from the hand, heaped.</summary>
    public void Basket(params ReadOnlySpan<Vector3> goods)
    {
        // The foot at -.3 and a height of .15 put the rim at -.15, where the heap lies and the
        // handle's ends dip in.
        Bowl(At(0, -.3f), Vector3.UnitY, .15f, .15f);
        o.Shape.Part(.6f).Tube([At(-.15f, -.16f), At(-.09f, .01f), At(.09f, .01f), At(.15f, -.16f)], [.011f, .012f], bamboo, [hand], sides: 6, rings: 9);
        Heap(At(0, -.15f), Vector3.UnitY, .095f, goods);
    }

    /// <summary>Lies on the shoulder; +z hangs down.</summary>
    public void CarryingPole(params ReadOnlySpan<Vector3> goods)
    {
        // Baskets hang .06 inside either end. The pole bows towards +z at both ends, as if under
        // their weight.
        o.Shape.Part().Tube([At(0, -1.12f, .05f), At(0, -.3f, -.015f), At(0, .56f, .05f)], [.017f, .026f, .017f], bamboo, [hand], Vector3.UnitX, .7f, 7, 9);
        foreach (var y in (float[])[-1.06f, .5f])
        {
            // Three cords about 120 degrees apart run from the pole to the rim. The rim is at z
            // .5, since the bowl has its foot at .7 and rises by .2 towards -z.
            for (var i = 0; i < 3; i++)
                o.Shape.Part(.3f).Tube([At(0, y, .05f), At(.19f * Cos(i * 2.1f), y + .19f * Sin(i * 2.1f), .5f)], [.006f, .006f], wood, [hand], sides: 4, rings: 2);
            Bowl(At(0, y, .7f), -Vector3.UnitZ, .2f, .2f);
            Heap(At(0, y, .5f), -Vector3.UnitZ, .13f, goods);
        }
    }

    public void Pinwheel()
    {
        o.Shape.Part(.6f).Tube([At(0, -.1f), At(0, .4f)], [.009f, .008f], bamboo, [hand], sides: 5, rings: 2);
        for (var i = 0; i < 4; i++)
        {
            // Quarter turns, all tilted by .4 radians so that the wheel does not stand as an
            // upright cross.
            var way = V(Sin(i * PI / 2 + .4f), Cos(i * PI / 2 + .4f), 0);
            // The width is at right angles to the vane and leans forwards by .5, so each vane is
            // set aslant like a blade.
            o.Shape.Part(.6f).Tube([At(0, .4f, .02f), At(0, .4f, .035f) + way * .08f, At(0, .4f, .02f) + way * .16f], [.012f, .05f, .006f], i % 2 == 0 ? red : Rgb("D9A93F"), [hand], V(way.Y, -way.X, .5f), .2f, 5, 5, round: false);
        }
    }

    public void Teapot()
    {
        var clay = Rgb("7C4A38");
        o.Shape.Part().Blob(At(0, -.12f, .03f), V(.085f, .07f, .085f), clay, hand, around: 12, down: 8);
        o.Shape.Blob(At(0, -.05f, .03f), V(.03f, .018f, .03f), clay * 1.2f, hand, around: 8, down: 5);
        // The spout begins inside the body, which reaches z .115, and so needs no seam; the
        // handle's ends are sunk in the same way.
        o.Shape.Tube([At(0, -.14f, .1f), At(0, -.1f, .15f), At(0, -.05f, .18f)], [.022f, .014f, .01f], clay, [hand], sides: 6);
        o.Shape.Part(.6f).Tube([At(0, -.08f, -.05f), At(0, .01f, -.02f), At(0, .01f, .07f), At(0, -.08f, .11f)], [.009f, .009f], wood, [hand], sides: 5);
    }

    /// <summary>Half unrolled, with a few lines on it.</summary>
    public void Scroll()
    {
        o.Shape.Part(.6f).Tube([At(-.1f, .02f, .02f), At(.1f, .02f, .02f)], [.022f, .022f], wood, [hand], sides: 7, rings: 2);
        o.Shape.Part(.7f).Tube([At(0, .02f, .03f), At(0, -.12f, .05f), At(0, -.26f, .03f)], [.085f, .085f], paper, [hand], Vector3.UnitX, .06f, 6, 6, round: false);
        // Three lines .045 apart, the middle one .02 longer, just before the paper.
        for (var i = 0; i < 3; i++) o.Shape.Flat().Tube([At(-.045f + i * .045f, -.03f, .054f), At(-.045f + i * .045f, -.17f - .02f * (i & 1), .056f)], [.007f, .005f], ink, [hand], sides: 4, rings: 3);
    }

    public void WritingBrush()
    {
        o.Shape.Part(.6f).Tube([At(0, -.08f), At(0, .16f)], [.01f, .01f], bamboo, [hand], sides: 6, rings: 2);
        // The hair swells from .012 to .016 and closes to a point. It is at the lower end, so a
        // pose must keep +y up for writing.
        o.Shape.Tube([At(0, -.08f), At(0, -.115f), At(0, -.16f)], [.012f, .016f, .002f], ink, [hand], sides: 6, rings: 5, round: false);
    }

    // Plaited; its middle stands so far along the way up.
    void Bowl(Vector3 foot, Vector3 up, float radius, float tall)
    {
        // The cross product gives the second direction of the rim, z for an upright bowl and y for
        // one that opens towards -z. The way up must have length 1 and not lie along x.
        Vector3 x = Vector3.UnitX, z = Cross(x, up);
        Ring Row(float high, float size, Vector3 color) => new(foot + up * high, x * radius * size, z * radius * size, color, hand);
        // The rows climb the outside to the lip and then turn inwards and down to a dark edge,
        // which gives the rim its thickness. The colour alternates over 12 fields and shifts with
        // height, so the weave runs aslant; 12 is even, so it closes at the seam.
        o.Shape.Part().Loft([Row(0, .7f, bamboo * .7f), Row(tall * .5f, .95f, bamboo * .9f), Row(tall, 1.06f, bamboo), Row(tall * 1.06f, 1.04f, bamboo * 1.1f), Row(tall * 1.02f, .9f, bamboo * .6f)], 12,
            color: static (a, t, c) => ((int)(a / Circle * 12 + .5f + t * 4) & 1) == 0 ? c * .9f : c);
    }

    void Heap(Vector3 middle, Vector3 up, float radius, ReadOnlySpan<Vector3> goods)
    {
        Vector3 x = Vector3.UnitX, z = Cross(x, up);
        // One piece sits raised in the middle and six lie around it, about 60 degrees apart. Three
        // colours come in the order 0, 1, 2, 0, 1, 2, 0; an empty list would divide by zero.
        for (var i = 0; i < 7; i++)
        {
            // A heap of .095 reaches .076 + .049 = .125 from the middle, which stays within the
            // basket's .15.
            var out_ = i == 0 ? 0 : radius * .8f;
            o.Shape.Part(.5f).Blob(middle + (x * Cos(i * 1.05f) + z * Sin(i * 1.05f)) * out_ + up * (i == 0 ? .05f : .015f), V(radius, radius, radius) * .52f, goods[i % goods.Length], hand, around: 7, down: 5);
        }
    }
}
