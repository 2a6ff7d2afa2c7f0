/*
 * Poses a figure's vertices, projects them without perspective and hands shaded triangles to a
 * Canvas. The public Draw does the body first, then each held thing with the hand's matrix added,
 * both through the private Draw. Place and Shade turn by the same yaw, so the light keeps its side
 * of the picture from wherever the figure is seen.
 */
using Figures.Bones;
using Figures.Clips;
using Figures.Shapes;

namespace Figures.Pictures;

/// <summary>Draws posed figures without a window, to look at shapes and movements.</summary>
/// <param name="Yaw">From which side: 0 sees the face.</param>
/// <param name="Scale">Points for a unit.</param>
record View(float Yaw, float Pitch, float Scale, bool Black = false)
{
    static readonly Vector3 light = Unit(V(-.62f, .74f, .3f));

    /// <param name="foot">The place of the figure's feet on the canvas, in points.</param>
    public void Draw(Canvas canvas, IFigure figure, Take take, int picture, Vector2 foot, Shape? instead = null)
    {
        var stance = take.Frames[picture];
        Draw(canvas, instead ?? figure.Shape, Pose(figure.Skeleton, stance), foot, figure.Size, 0);
        var number = 300;
        foreach (var held in figure.Held)
        {
            var hand = Matrix4x4.CreateFromQuaternion(stance.Turns[held.Bone]) * Matrix4x4.CreateTranslation(stance.Places[held.Bone]);
            // Follow works out the whole clip and one stance is taken, so it must return one for
            // each frame of the take.
            var own = held.Follow is { } follow ? Pose(held.Skeleton, follow(take)[picture]) : static _ => Matrix4x4.Identity;
            // The thing's own bones act first, then the hand carries it. The offset is raised
            // before use, so the first held thing gets 600, the next 900.
            Draw(canvas, held.Shape, v => own(v) * hand, foot, figure.Size, number += 300);
        }
    }

    static Func<Vertex, Matrix4x4> Pose(Skeleton skeleton, Stance stance)
    {
        Matrix4x4[] bones = [.. Enumerable.Range(0, skeleton.Count).Select(stance.Matrix)];
        return v =>
        {
            Matrix4x4 m = default;
            // All four slots are read, so an empty one needs a valid bone and weight 0. The
            // weights must add up to 1, or the point drifts towards the origin.
            for (var i = 0; i < 4; i++) m += bones[v.Skin[i].Bone] * v.Skin[i].Weight;
            return m;
        };
    }

    public void Ground(Canvas canvas, Vector2 foot, float size)
    {
        // Larger z is farther away, so the .01 keeps the ground behind soles that stand on it.
        Vector3[] p = [.. new[] { V(-size, 0, -size), V(size, 0, -size), V(size, 0, size), V(-size, 0, size) }.Select(v => Place(v, foot, 1) + V(0, 0, .01f))];
        var c = Rgb("D6C9AD");
        canvas.Triangle([p[0], p[1], p[2]], [c, c, c], 0);
        canvas.Triangle([p[0], p[2], p[3]], [c, c, c], 0);
    }

    void Draw(Canvas canvas, Shape shape, Func<Vertex, Matrix4x4> pose, Vector2 foot, float size, int partOffset)
    {
        var points = new Vector3[shape.Vertices.Count];
        var colors = new Vector3[points.Length];
        var buried = new bool[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var v = shape.Vertices[i];
            var m = pose(v);
            var place = Vector3.Transform(v.Position, m);
            points[i] = Place(place, foot, size);
            buried[i] = place.Y < 0;
            colors[i] = Black ? default : Shade(v, Unit(Vector3.TransformNormal(v.Normal, m)));
        }
        for (var t = 0; t < shape.Triangles.Count; t += 3)
        {
            int a = shape.Triangles[t], b = shape.Triangles[t + 1], c = shape.Triangles[t + 2];
            if (buried[a] && buried[b] && buried[c]) continue;
            // Seen from behind.
            if ((points[b].X - points[a].X) * (points[c].Y - points[a].Y) - (points[c].X - points[a].X) * (points[b].Y - points[a].Y) >= 0) continue;
            // In black all is one part, which leaves the outline and deep overlaps as the only
            // ink. Part 0 becomes 999 because Canvas takes 0 for ground.
            var part = Black ? 1 : shape.Vertices[a].Part == 0 ? 999 : shape.Vertices[a].Part + partOffset;
            canvas.Triangle([points[a], points[b], points[c]], [colors[a], colors[b], colors[c]], part);
        }
    }

    Vector3 Place(Vector3 p, Vector2 foot, float size)
    {
        p = Rotate(Turn(0, Pitch, 0) * Turn(-Yaw, 0, 0), p * size);
        // Canvas rows run downwards, so y is flipped. With foot (100, 200), scale 68 and no pitch,
        // a point one unit up lands at (200, 264).
        return V((foot.X + p.X * Scale) * Canvas.Fine, (foot.Y - p.Y * Scale) * Canvas.Fine, -p.Z);
    }

    Vector3 Shade(Vertex v, Vector3 n)
    {
        if (v.Stuff == Stuff.Glow) return v.Color;
        var d = Dot(n, Rotate(Turn(Yaw, 0, 0), light));
        // Three flat tones with short soft steps: deep below -.6, half from -.38 to .03, the full
        // colour from .15.
        Vector3 half = v.Stuff == Stuff.Skin ? V(.87f, .75f, .7f) : V(.62f, .635f, .71f), deep = v.Stuff == Stuff.Skin ? V(.74f, .62f, .58f) : V(.42f, .435f, .51f);
        return v.Color * Mix(Mix(deep, half, Smooth(-.6f, -.38f, d)), Vector3.One, Smooth(.03f, .15f, d));
    }
}
