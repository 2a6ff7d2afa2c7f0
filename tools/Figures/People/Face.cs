/*
 * Adds the parts of a head to a person's shape. Build lays down the skull and, on top of it, eyes,
 * lids, brows, nose and mouth; hair is left to separate calls, so that each person can choose a
 * hairline and volume. Everything is placed in the space of the head and bound to the Head bone
 * alone, so the face moves as one stiff piece. Skull, eyes and hair grow with the look's Head,
 * while the thickness of the strokes does not.
 */
using Figures.Shapes;
using static Figures.People.PersonBones;

namespace Figures.People;

/// <summary>Skull and a few strokes of the brush: eyes, brows, nose, mouth.</summary>
sealed class Face(Shape shape, Joints r)
{
    readonly PersonLook k = r.Look;

    public void Build()
    {
        // Narrows only the three lowest rings: the one of .083 becomes about .071, and from -.06
        // upwards both faces are alike.
        var jaw = k.Female ? .86f : 1;
        shape.Part(.75f, Stuff.Skin).Loft([Level(-.168f, .022f * jaw, .022f, .068f), Level(-.155f, .05f * jaw, .045f, .055f), Level(-.115f, .083f * jaw, .082f, .03f),
            Level(-.06f, .108f, .112f, .01f), Level(0, .122f, .13f, 0), Level(.07f, .124f, .135f, -.003f), Level(.13f, .1f, .108f, -.008f), Level(.17f, .04f, .045f, -.01f)], 16);
        var ink = Rgb("2A211D");
        shape.Pressure = 0;
        // Eye, lid and brow are built once for each side; s mirrors the x places and the turns.
        foreach (var s in (int[])[-1, 1])
        {
            // The lid is placed by this too, so that it stays on the rim of the eye: with .0135
            // the eye reaches up to about -.0065 and the middle of the lid lies at -.004.
            var open = k.Female ? .0135f : .01f;
            var turn = Turn(s * 18, 0, s * 9);
            shape.Blob(r.AtHead(s * .049f, -.02f, .117f), V(.026f, open, .009f) * k.Head, Rgb("F3E9DA"), Head, turn, around: 8, down: 4);
            shape.Blob(r.AtHead(s * .046f, -.0185f, .1225f), V(.0125f, open * 1.02f, .008f) * k.Head, ink, Head, turn, around: 7, down: 4);
            // The lid: one stroke that ends outside the eye.
            shape.Tube([r.AtHead(s * .022f, -.019f, .1265f), r.AtHead(s * .045f, -.019f + open * 1.1f, .1275f), r.AtHead(s * .066f, -.015f + open * .5f, .1155f), r.AtHead(s * .082f, -.012f + open * .7f, .1f)],
                [.003f, .0058f, .0058f, .002f], ink, [Head], sides: 5, rings: 7);
            shape.Tube([r.AtHead(s * .02f, .016f, .1315f), r.AtHead(s * .052f, .028f, .122f), r.AtHead(s * .084f, .018f, .099f)],
                [.004f, .0065f * (k.Female ? .7f : 1.2f), .002f], ink, [Head], sides: 5, rings: 5);
        }
        shape.Tube([r.AtHead(0, 0, .128f), r.AtHead(0, -.05f, .14f)], [.008f, .013f], k.Skin * .96f, [Head], sides: 6);
        shape.Tube([r.AtHead(-.022f, -.093f, .1125f), r.AtHead(0, -.096f, .1185f), r.AtHead(.022f, -.093f, .1125f)], [.002f, k.Female ? .0075f : .0048f, .002f], Rgb(k.Female ? "B0483F" : "9A5A48"), [Head], sides: 5, rings: 5);
    }

    /// <summary>An egg a little larger than the skull, sunk in where the face is.</summary>
    /// <param name="line">Height of the hairline.</param>
    public void Hair(float line, float volume = 1) =>
        shape.Part().Blob(r.AtHead(0, .018f, -.014f), V(.145f, .175f, .152f) * k.Head * volume, k.Hair, Head, radius: d =>
        {
            // Both factors must be near 1 for the egg to sink in, which is so only in front and
            // below the hairline. With a line of .4 the change runs from .56 down to .34. There
            // the radius falls to .74, and .152 * .74 = .112 is less than the skull's .135, so the
            // face comes through.
            float front = Smooth(.12f, .42f, d.Z - Math.Abs(d.X) * .12f), low = Smooth(line + .16f, line - .06f, d.Y - Math.Abs(d.X) * .1f);
            return 1 - .26f * front * low - .22f * Smooth(-.45f, -.8f, d.Y);
        }, around: 22, down: 16);

    /// <summary>A pointed lock that stays where the head is.</summary>
    public void Lock(float width, params ReadOnlySpan<Vector3> points) =>
        shape.Tube(points, [width * .8f, width, width * .8f, .004f], k.Hair, [Head], flat: .6f, sides: 7, rings: 10, pressureEnd: .4f);

    /// <summary>
    /// Forward shifts the middle of the ring along z: .068 at the chin against -.01 at the crown.
    /// </summary>
    Ring Level(float y, float x, float z, float forward) =>
        new(r.AtHead(0, y, forward), V(x * k.Head, 0, 0), V(0, 0, -z * k.Head), k.Skin, Head);
}
