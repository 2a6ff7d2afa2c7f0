/*
 * Builds a triangle mesh whose points carry colour, bones, part number and brush pressure. Part or
 * Flat comes first and sets the number, pressure and material that Add stamps on later points;
 * Loft, Tube and Blob then add forms. Tube works out rings and hands them to Loft. Loft and Blob
 * place their points, then set normals from neighbouring points, then add triangles, and each step
 * reads what the one before wrote.
 */
namespace Figures.Shapes;

/// <summary>Grows by parts; every part is a loft or a blob. Built at rest, in the figure's own space: forward +z, right -x.</summary>
/// <param name="firstPart">Things that touch one another begin at different numbers.</param>
sealed class Shape(int firstPart = 1)
{
    int part = firstPart - 1;

    public List<Vertex> Vertices { get; } = [];
    public List<int> Triangles { get; } = [];
    public Stuff Stuff { get; private set; }
    public float Pressure { get; set; } = 1;
    byte Number { get; set; }

    /// <summary>What follows is parted from the rest by a line.</summary>
    public Shape Part(float pressure = 1, Stuff stuff = Stuff.Cloth)
    {
        // After 250 it goes back to 1, which fits a byte and skips 0, the number without a line.
        part = part >= 250 ? 1 : part + 1;
        Number = (byte)part;
        (Pressure, Stuff) = (pressure, stuff);
        return this;
    }

    /// <summary>Small things without any line: eyes, brows.</summary>
    public Shape Flat(Stuff stuff = Stuff.Cloth)
    {
        (Number, Pressure, Stuff) = (0, 0, stuff);
        // The counter is left alone: after parts 1 and 2 and a Flat, the next Part is 3.
        return this;
    }

    /// <param name="radius">Factor by angle and by place from 0 to 1.</param>
    /// <param name="place">Where the points of each ring and side are, if not on the ring's ellipse.</param>
    public void Loft(IReadOnlyList<Ring> rings, int sides, bool start = true, bool end = true,
        Func<float, float, float>? radius = null, Func<float, float, Vector3, Vector3>? color = null, Func<float, float, Skin>? skin = null, Func<int, int, Vector3>? place = null)
    {
        // Needs at least two rings, since t divides by n - 1 and a cap takes its direction from
        // the neighbouring ring.
        int n = rings.Count, first = Vertices.Count;
        float volume = 0;
        for (var i = 0; i + 1 < n; i++)
        {
            var way = rings[i + 1].Center - rings[i].Center;
            // Adds up how far the cross product of X and Y points along the way, weighted by area.
            // X along +x and Y along +z give -y, so rings that climb in y come out negative, and
            // triangles and normals are flipped.
            volume += Dot(Cross(rings[i].X, rings[i].Y), way) + Dot(Cross(rings[i + 1].X, rings[i + 1].Y), way);
        }
        var turned = volume < 0;
        for (var i = 0; i < n; i++)
        {
            for (var j = 0; j < sides; j++)
            {
                var r = rings[i];
                float angle = j * Circle / sides, t = i / (float)(n - 1), k = radius?.Invoke(angle, t) ?? 1;
                Add(place?.Invoke(i, j) ?? r.Center + (r.X * Cos(angle) + r.Y * Sin(angle)) * k, default, r.Pressure, color?.Invoke(angle, t, r.Color) ?? r.Color, skin?.Invoke(angle, t) ?? r.Skin);
            }
        }
        for (var i = 0; i < n; i++)
        {
            for (var j = 0; j < sides; j++)
            {
                // From the neighbour behind to the one ahead, around the ring and along the loft.
                // Adding sides - 1 keeps the index from going negative; end rings stand in for
                // their missing neighbour.
                Vector3 round = At(i, j + 1) - At(i, j + sides - 1), on = At(Math.Min(i + 1, n - 1), j) - At(Math.Max(i - 1, 0), j), normal = Cross(round, on);
                // Where neighbours nearly coincide the cross product vanishes. The direction from
                // the centre replaces it and already points outward, so turned does not apply.
                if (normal.LengthSquared() < 1e-14f) normal = At(i, j) - rings[i].Center;
                else if (turned) normal = -normal;
                SetNormal(first + i * sides + j, Unit(normal));
            }
        }
        for (var i = 0; i + 1 < n; i++)
        {
            for (var j = 0; j < sides; j++)
            {
                int a = first + i * sides + j, b = first + i * sides + (j + 1) % sides;
                Triangle(a, b, b + sides, turned);
                Triangle(a, b + sides, a + sides, turned);
            }
        }
        if (start) Cap(first, rings[0], rings[0].Center - rings[1].Center, !turned);
        if (end) Cap(first + (n - 1) * sides, rings[^1], rings[^1].Center - rings[^2].Center, turned);

        Vector3 At(int i, int j) => Vertices[first + i * sides + j % sides].Position;
        void Cap(int ring, Ring r, Vector3 way, bool back)
        {
            // A ring this small counts as closed. Otherwise a fan joins the rim to one new middle
            // point.
            if (r.X.Length() < .006f || r.Y.Length() < .002f) return;
            var middle = Add(r.Center, Unit(way), r.Pressure, r.Color, r.Skin);
            for (var j = 0; j < sides; j++) Triangle(ring + j, ring + (j + 1) % sides, middle, back);
        }
    }

    /// <summary>A tube along a smooth line; radii and bones belong to the points and are mixed between them.</summary>
    /// <param name="wide">Direction of the first half axis; the second is the first times <paramref name="flat"/>.</param>
    /// <param name="round">Ends are domes, not cut.</param>
    public void Tube(ReadOnlySpan<Vector3> points, ReadOnlySpan<float> radii, Vector3 color, ReadOnlySpan<Skin> skins, Vector3 wide = default, float flat = 1,
        int sides = 8, int rings = 0, Vector3? colorEnd = null, bool round = true, float pressureEnd = 1,
        Func<float, float, float>? radius = null, Func<float, float, Vector3, Vector3>? paint = null)
    {
        var n = rings > 0 ? rings : (points.Length - 1) * 3 + 1;
        var all = new List<Ring>(n + 4);
        var x = wide == default ? Vector3.UnitX : wide;
        float widest = 0;
        foreach (var r in radii) widest = Math.Max(widest, r);
        for (var i = 0; i < n; i++)
        {
            float t = i / (float)(n - 1), r = Along(radii, t);
            Vector3 c = Along(points, t), way = Unit(Along(points, Math.Min(1, t + .02f)) - Along(points, Math.Max(0, t - .02f)));
            // x is carried from ring to ring and loses just its part along the way, which keeps
            // the tube from twisting at bends. If nearly nothing is left, Across supplies a new
            // direction.
            x -= way * Dot(x, way);
            x = x.LengthSquared() < 1e-5f ? Across(V(.3f, .5f, .8f), way) : Unit(x);
            // Tips would look cut off under a line as thick as elsewhere.
            float pressure = Mix(1, pressureEnd, t) * Math.Clamp(r / widest / .45f, .04f, 1), dome = r * Math.Min(1, flat * 2);
            // Pressure is full from 45% of the widest radius upwards; 9% gives a factor of .2, and
            // .04 is the least. A flat below .5 shortens the domes too: .25 halves them.
            Ring ring = new(c, x * r, Cross(way, x) * r * flat, colorEnd is { } e ? Mix(color, e, t) : color, SkinAt(skins, t), pressure);
            // The smaller, outer ring comes first here and last at the other end, because Loft
            // joins rings in list order.
            if (i == 0 && round && r > .004f) all.AddRange([Dome(ring, way * -.85f, .35f), Dome(ring, way * -.5f, .8f)]);
            all.Add(ring);
            if (i == n - 1 && round && r > .004f) all.AddRange([Dome(ring, way * .5f, .8f), Dome(ring, way * .85f, .35f)]);

            Ring Dome(Ring of, Vector3 off, float size) => of with { Center = of.Center + off * dome, X = of.X * size, Y = of.Y * size };
        }
        // Loft counts the dome rings too, so radius and paint get another t than radii and skins:
        // with 10 rings and both domes, the line's first ring is at 2/13, not 0.
        Loft(all, sides, true, true, radius, paint);
    }

    /// <summary>An egg, with its radius changed by direction if wished. Facets are flat planes with a smooth outline.</summary>
    public void Blob(Vector3 center, Vector3 size, Vector3 color, Skin skin, Quaternion? turn = null, Func<Vector3, float>? radius = null,
        int around = 12, int down = 9, bool facets = false)
    {
        var q = turn ?? Quaternion.Identity;
        // One point for each pole and around for each row between: 12 by 9 gives 1 + 8 * 12 + 1 =
        // 98 points.
        int first = Vertices.Count, last = first + 1 + (down - 1) * around;
        for (var i = 0; i <= down; i++)
        {
            for (var j = 0; j < around; j++)
            {
                float a = i * PI / down, b = j * Circle / around;
                var d = V(Sin(a) * Cos(b), Cos(a), Sin(a) * Sin(b));
                Add(center + Rotate(q, d * size * (radius?.Invoke(d) ?? 1)), default, 1, color, skin);
                if (i == 0 || i == down) break;
            }
        }
        int Index(int i, int j) => i == 0 ? first : i == down ? last : first + 1 + (i - 1) * around + j % around;
        SetNormal(first, Unit(Vertices[first].Position - center));
        SetNormal(last, Unit(Vertices[last].Position - center));
        for (var i = 1; i < down; i++)
        {
            for (var j = 0; j < around; j++)
            {
                var round = Vertices[Index(i, j + 1)].Position - Vertices[Index(i, j + around - 1)].Position;
                SetNormal(Index(i, j), Unit(Cross(Vertices[Index(i - 1, j)].Position - Vertices[Index(i + 1, j)].Position, round)));
            }
        }
        var start = Triangles.Count;
        for (var i = 0; i < down; i++)
        {
            for (var j = 0; j < around; j++)
            {
                int a = Index(i, j), b = Index(i + 1, j), c = Index(i + 1, j + 1), d = Index(i, j + 1);
                if (b != c) Triangle(a, c, b, false);
                if (a != d) Triangle(a, d, c, false);
            }
        }
        // Has to follow the normals, since Split copies points together with their smooth Outward.
        if (facets) Split(start);
    }

    /// <summary>From this index on each triangle gets points of its own, as flat planes need.</summary>
    public void Split(int from)
    {
        // from must be a multiple of 3. The old points stay in the list, so indices held elsewhere
        // remain valid.
        for (var t = from; t < Triangles.Count; t += 3)
        {
            Vertex a = Vertices[Triangles[t]], b = Vertices[Triangles[t + 1]], c = Vertices[Triangles[t + 2]];
            var plane = Unit(Cross(b.Position - a.Position, c.Position - a.Position));
            for (var i = 0; i < 3; i++)
            {
                Vertices.Add(Vertices[Triangles[t + i]] with { Normal = plane });
                Triangles[t + i] = Vertices.Count - 1;
            }
        }
    }

    static Skin SkinAt(ReadOnlySpan<Skin> skins, float t)
    {
        if (skins.Length == 1) return skins[0];
        var x = t * (skins.Length - 1);
        // The limit matters at t = 1: three skins give x = 2, and i stays 1 with a share of 1. At
        // .75 the last two mix evenly.
        var i = Math.Min((int)x, skins.Length - 2);
        return Skin.Mix(skins[i], skins[i + 1], x - i);
    }

    int Add(Vector3 p, Vector3 normal, float pressure, Vector3 color, Skin skin)
    {
        Vertices.Add(new(p, normal, normal, Math.Min(pressure * Pressure, 1), color, Number, Stuff, skin));
        return Vertices.Count - 1;
    }

    void SetNormal(int at, Vector3 n) => Vertices[at] = Vertices[at] with { Normal = n, Outward = n };

    void Triangle(int a, int b, int c, bool turned)
    {
        Vector3 p = Vertices[a].Position, q = Vertices[b].Position, r = Vertices[c].Position;
        // Triangles with next to no area are left out, so a form may add fewer than its grid
        // suggests.
        if (Cross(q - p, r - p).LengthSquared() < 1e-16f) return;
        Triangles.AddRange(turned ? [a, c, b] : [a, b, c]);
    }
}
