/*
 * Thins a mesh by merging the two ends of cheap edges, round after round. Of copies the lists, so
 * the fine shape stays as it is; Round returns a shorter index list, and Keep finally drops the
 * points that no triangle uses.
 */
namespace Figures.Shapes;

/// <summary>The same shape with fewer triangles, for figures far away: short edges on even ground go first.</summary>
static class Coarser
{
    public static Shape Of(Shape fine, int triangles)
    {
        var shape = new Shape();
        shape.Vertices.AddRange(fine.Vertices);
        List<int> list = [.. fine.Triangles];
        // After 40 rounds it stops, even if more triangles are left than asked for.
        for (var round = 0; round < 40 && list.Count / 3 > triangles; round++) list = Round(shape.Vertices, list, triangles);
        Keep(shape, list);
        return shape;
    }

    // Each point takes part in one collapse a round, so that costs stay true.
    static List<int> Round(List<Vertex> v, List<int> list, int triangles)
    {
        var edges = new List<(float Cost, int From, int To)>();
        for (var t = 0; t < list.Count; t += 3)
        {
            for (var i = 0; i < 3; i++)
            {
                int a = list[t + i], b = list[t + (i + 1) % 3];
                // An edge .1 long costs .008 where the normals agree and .108 where they stand at
                // right angles, so creases last longer.
                edges.Add(((v[a].Position - v[b].Position).Length() * (1.08f - Dot(v[a].Normal, v[b].Normal)), a, b));
            }
        }
        edges.Sort(static (x, y) => x.Cost.CompareTo(y.Cost));
        int[] target = [.. Enumerable.Range(0, v.Count)];
        var touched = new bool[v.Count];
        var spare = list.Count / 3 - triangles;
        foreach ((_, var from, var to) in edges.Take(edges.Count / 6))
        {
            if (spare <= 0) break;
            if (touched[from] || touched[to]) continue;
            touched[from] = touched[to] = true;
            target[from] = to;
            // An estimate: an inner edge usually borders two triangles, and both vanish with it.
            spare -= 2;
        }
        var left = new List<int>(list.Count);
        for (var t = 0; t < list.Count; t += 3)
        {
            var (a, b, c) = (target[list[t]], target[list[t + 1]], target[list[t + 2]]);
            // A triangle with two corners merged has no area left.
            if (a != b && b != c && c != a) left.AddRange([a, b, c]);
        }
        return left;
    }

    static void Keep(Shape shape, List<int> list)
    {
        var places = new Dictionary<int, int>();
        var used = new List<Vertex>();
        foreach (var i in list)
        {
            if (!places.TryGetValue(i, out var place))
            {
                // Points are renumbered in order of first use, and a shared one keeps its number.
                places[i] = place = used.Count;
                used.Add(shape.Vertices[i]);
            }
            shape.Triangles.Add(place);
        }
        shape.Vertices.Clear();
        shape.Vertices.AddRange(used);
    }
}
