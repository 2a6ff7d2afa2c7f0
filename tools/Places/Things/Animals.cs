/*
 * Adds animals to a Breeze: tubes go into its Shape and bones into its skeleton, and Breeze swings
 * those bones when it saves. Swallow and Carp are placed by angle and radius on a circle round the
 * origin and look along it, while Egret stands at a given point. In each method a local P turns
 * measures of the body into places in the scene. The bone list of a tube ties it to what moves it;
 * 0 is the root, which stays still.
 */
using Figures.Shapes;
using static Looks.Noise;

namespace Places.Things;

/// <summary>Swallows, carps and an egret. What goes in circles is carried round its middle by the place.</summary>
static class Animals
{
    static readonly Vector3 ink = Rgb("2A2D33"), white = Rgb("F1EADB");

    /// <summary>Their wings beat once in a round.</summary>
    public static void Swallow(this Breeze b, float angle, float radius, float height, float size, float phase)
    {
        var s = b.Shape;
        // At angle 0 the bird is at x = radius, flies along +z, and right is -x, so a positive
        // aside points to the middle of the circle.
        Vector3 way = V(-Sin(angle), 0, Cos(angle)), right = Cross(way, Vector3.UnitY), at = V(Cos(angle) * radius, height, Sin(angle) * radius);
        Vector3 P(float forward, float aside, float up) => at + (way * forward + right * aside + V(0, up, 0)) * size;
        s.Part(.8f).Tube([P(.2f, 0, .02f), P(.12f, 0, .02f), P(0, 0, 0), P(-.16f, 0, 0)], [.01f * size, .045f * size, .06f * size, .02f * size], ink, [0], sides: 6, rings: 5, round: false, paint: static (a, _, c) => Sin(a) < -.3f ? white : c);
        foreach (var side in (int[])[-1, 1])
        {
            s.Part(.5f).Tube([P(-.14f, 0, 0), P(-.3f, side * .05f, 0), P(-.42f, side * .1f, 0)], [.02f * size, .022f * size, .002f], ink, [0], right, .3f, 3, 3, round: false);
            // The axis is mirrored with the side, so both wings rise and fall together under the
            // same phase; with one axis for both, the bird would seem to roll. Breeze scales the
            // 34 degrees: at time 0 and phase 0 its share is .4, which gives 13.6.
            var wing = b.Bone(0, P(.04f, side * .04f, .02f), way * -side, 34, 1, phase);
            s.Part(.6f).Tube([P(.04f, side * .03f, .02f), P(.1f, side * .22f, .03f), P(-.02f, side * .42f, .03f), P(-.16f, side * .58f, .02f)], [.06f * size, .07f * size, .045f * size, .003f], ink * 1.15f, [wing], way, .16f, 4, 5, round: false);
        }
    }

    public static void Carp(this Breeze b, float angle, float radius, float size, int seed)
    {
        var s = b.Shape;
        Vector3 red = Rgb("D2593A"), way = V(-Sin(angle), 0, Cos(angle)), right = Cross(way, Vector3.UnitY), at = V(Cos(angle) * radius, 0, Sin(angle) * radius);
        Vector3 P(float forward, float aside) => at + (way * forward + right * aside) * size;
        // The axis is upright, so the tail swings sideways. The seed serves as phase too, which
        // keeps carps with different seeds out of step.
        var tail = b.Bone(0, P(-.05f, 0), Vector3.UnitY, 14, 1, seed);
        // The first three points hold to the root and the last three to the tail. The bone sits at
        // the third point, so the body bends right behind it.
        s.Part(.7f).Tube([P(.26f, 0), P(.14f, 0), P(-.05f, 0), P(-.26f, 0), P(-.32f, 0), P(-.46f, 0)], [.02f * size, .075f * size, .08f * size, .03f * size, .035f * size, .1f * size], white, [0, 0, 0, tail, tail, tail], right, .25f, 6, 10, round: false,
            paint: (a, t, c) => Soft(t * 5 + seed * 7, Cos(a) + seed, seed) > .5f ? red : c);
        foreach (var side in (int[])[-1, 1]) s.Part(.5f).Tube([P(.08f, side * .06f), P(0, side * .17f)], [.03f * size, .012f * size], white, [0], way, .2f, 4, 2, round: false);
    }

    /// <summary>Stands in the water and looks for fish.</summary>
    public static void Egret(this Breeze b, Vector3 at, float turn)
    {
        Site site = new(b.Shape, at, turn);
        Vector3 P(float x, float y, float z) => site.Point(V(x, y, z));
        foreach (var side in (int[])[-1, 1]) b.Shape.Part(.6f).Tube([P(side * .05f, -.05f, 0), P(side * .05f, .25f, .02f), P(side * .04f, .52f, -.02f)], [.011f, .014f, .012f], ink, [0], sides: 4, rings: 4);
        b.Shape.Part(.9f).Tube([P(0, .7f, .16f), P(0, .66f, .04f), P(0, .58f, -.16f), P(0, .5f, -.36f)], [.05f, .11f, .1f, .012f], white, [0], sides: 9, rings: 9);
        // Taking at away from the point leaves a bare direction, the bird's own x axis after its
        // turn, so it nods forward whichever way it faces.
        var neck = b.Bone(0, P(0, .7f, .14f), site.Point(Vector3.UnitX) - at, 9, 1, 0);
        // A child of the neck, so it is carried along and adds its own nod, twice a round. The
        // neck must be added first, because Breeze works out bones in the order of their numbers
        // and needs the parent's turn.
        var head = b.Bone(neck, P(0, 1.02f, .22f), site.Point(Vector3.UnitX) - at, 12, 2, 1);
        b.Shape.Part(.8f).Tube([P(0, .68f, .13f), P(0, .82f, .26f), P(0, .94f, .16f), P(0, 1.06f, .22f)], [.045f, .03f, .026f, .036f], white, [neck, neck, neck, head], sides: 7, rings: 10);
        b.Shape.Part(.6f).Tube([P(0, 1.06f, .24f), P(0, 1.03f, .44f)], [.018f, .003f], Rgb("C9963F"), [head], sides: 5, rings: 3, round: false);
    }
}
