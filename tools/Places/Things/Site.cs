/*
 * Places boxes and roofs in a Shape by coordinates measured from a turned spot on the ground.
 * Point turns and moves a position, while Along only turns a direction, as the half axes of a Ring
 * need. Box and Roof build their rings through these two, and Roof afterwards takes its vertices
 * back to local coordinates to lift the corners.
 */
using Figures.Shapes;

namespace Places.Things;

/// <summary>A place to build on: what stands there is measured from its middle, with the front towards +z.</summary>
sealed record Site(Shape Shape, Vector3 At, float Turn)
{
    Quaternion Way => Num.Turn(Turn, 0, 0);
    public Vector3 Point(Vector3 v) => At + Rotate(Way, v);
    Vector3 Along(Vector3 v) => Rotate(Way, v);

    public void Box(Vector3 middle, Vector3 size, Vector3 color, Stuff stuff = Stuff.Cloth, float top = 1)
    {
        var first = Shape.Part(.7f, stuff).Triangles.Count;
        var half = size / 2;
        // The two axes point at neighboring corners instead of at the sides, so that four steps
        // round the ring land on the corners of the box. The top factor scales the upper ring
        // alone.
        Ring Level(float y, float wide) => new(Point(middle + V(0, y, 0)), Along(V(half.X, 0, half.Z)) * wide, Along(V(-half.X, 0, half.Z)) * wide, color, 0);
        Shape.Loft([Level(-half.Y, 1), Level(half.Y, top)], 4);
        Shape.Split(first);
    }

    /// <summary>Hollow slopes under grey tiles, the corners drawn up.</summary>
    public void Roof(Vector3 eaves, float width, float depth, float height, float ridge, Vector3 color)
    {
        const int rows = 7, sides = 32;
        var first = Shape.Part(.9f, Stuff.Rock).Vertices.Count;
        var lift = height * .22f;
        // A first ring just outside and below the eaves gives the roof its lower edge.
        List<Ring> rings = [Level(-.1f, -.02f)];
        for (var i = 0; i <= rows; i++) rings.Add(Level(i / (float)rows, i / (float)rows));
        Shape.Loft(rings, sides, radius: Square, color: (a, t, c) => c * (.86f + .2f * (.5f + .5f * Sin(Across(a) * 14))) * Mix(.9f, 1.1f, t));
        for (var i = first; i < Shape.Vertices.Count; i++)
        {
            var p = Rotate(Quaternion.Conjugate(Way), Shape.Vertices[i].Position - At) - eaves;
            // The smaller ratio counts, so only places far out both ways rise: the middle of an
            // edge has 0, a corner 1. The square of low lets the lift fade quickly towards the
            // ridge.
            float corner = Smooth(.55f, 1, Math.Min(Abs(p.X) / width, Abs(p.Z) / depth) * 2), low = 1 - Math.Clamp(p.Y / height, 0, 1);
            Shape.Vertices[i] = Shape.Vertices[i] with { Position = Shape.Vertices[i].Position + V(0, lift * corner * low * low, 0) };
        }
        // The ridge itself, with its ends bent up.
        Shape.Part(.8f, Stuff.Rock).Tube([Point(eaves + V(-ridge / 2 - .15f, height + .16f, 0)), Point(eaves + V(-ridge / 2 + .1f, height + .05f, 0)), Point(eaves + V(ridge / 2 - .1f, height + .05f, 0)), Point(eaves + V(ridge / 2 + .15f, height + .16f, 0))],
            [.07f, .09f, .09f, .07f], color * .75f, [0], sides: 6);

        Ring Level(float t, float up)
        {
            float half = Mix(width / 2, ridge / 2, t), deep = Mix(depth / 2, .06f, t);
            // Halfway up, the height is only .5 to the power 1.45, about .37, which makes the
            // slope hollow. Sign and Abs are there for the lowest ring, since a negative base
            // would give NaN.
            return new(Point(eaves + V(0, height * Sign(up) * Pow(Abs(up), 1.45f), 0)), Along(V(half, 0, 0)), Along(V(0, 0, deep)), color, 0);
        }
        // Pushes the ellipse of a ring out to a rectangle: 1 in the middle of a side, 1.41 at 45
        // degrees.
        static float Square(float angle, float t) => 1 / Math.Max(Abs(Cos(angle)), Abs(Sin(angle)));
        // Runs from -1 to 1 along each side, so that the rows of tiles keep an even width instead
        // of following the angle.
        static float Across(float angle) => Abs(Sin(angle)) > Abs(Cos(angle)) ? Cos(angle) / Abs(Sin(angle)) : Sin(angle) / Abs(Cos(angle));
    }
}
