/// <summary>A sprite cut to a disc or a ring, all the way round or part of it. Takes touches only where it draws.</summary>
/// <remarks>The circle lies around the pivot and is as wide as the rectangle only where that is in the middle.</remarks>
public class CircleImage : BaseImage
{
    /// <summary>The share of the full circle, 0 to 1.</summary>
    public float fillPercent = 1;
    /// <summary>Off: a ring.</summary>
    public bool fill = true;
    /// <summary>Of the ring, in interface units.</summary>
    public float thickness = 5;
    /// <summary>Of the full circle.</summary>
    public int segements = 30;

    // The rims of the last mesh. A disc has only the outer one.
    readonly List<Vector2> innerVertices = [], outterVertices = [];

    public override bool IsRaycastLocationValid(Vector2 screenPoint, Camera? eventCamera)
    {
        if (overrideSprite == null) return true;
        return RectTransform.ScreenToLocal(screenPoint, eventCamera, out var point) && Contains(point, outterVertices, innerVertices);
    }

    protected override void OnUpdate() => thickness = Math.Clamp(thickness, 0, Math.Max(0, RectTransform.Size.X * 0.5f));

    protected override void OnPopulateMesh(MeshBuilder mesh)
    {
        mesh.Clear();
        innerVertices.Clear();
        outterVertices.Clear();
        if (segements < 1) return;
        var count = (int)(segements * fillPercent);
        if (fill) AddDisc(mesh, count);
        else AddRing(mesh, count);
    }

    void AddDisc(MeshBuilder mesh, int count)
    {
        var picture = new CirclePicture(overrideSprite, RectTransform.Size);
        mesh.AddVertex(default, VertexColor, picture.Center);
        for (var i = 0; i < count; i++) Add(mesh, picture, Rim(i, 0), outterVertices);
        for (var i = 1; i < count; i++) mesh.AddTriangle(i, 0, i + 1);
        if (fillPercent == 1) mesh.AddTriangle(count, 0, 1);
    }

    void AddRing(MeshBuilder mesh, int count)
    {
        var picture = new CirclePicture(overrideSprite, RectTransform.Size);
        for (var i = 0; i < count; i++)
        {
            Add(mesh, picture, Rim(i, thickness), innerVertices);
            Add(mesh, picture, Rim(i, 0), outterVertices);
        }
        for (var i = 0; i < count - 1; i++)
        {
            mesh.AddTriangle(2 * i + 1, 2 * i, 2 * i + 3);
            mesh.AddTriangle(2 * i, 2 * i + 2, 2 * i + 3);
        }
        if (fillPercent != 1) return;
        mesh.AddTriangle(2 * count - 1, 2 * count - 2, 1);
        mesh.AddTriangle(2 * count - 2, 0, 1);
    }

    Vector2 Rim(int at, float inset)
    {
        var (sin, cos) = MathF.SinCos(at * MathF.Tau / segements);
        return new Vector2(cos, sin) * (RectTransform.Pivot.X * RectTransform.Size.X - inset);
    }

    void Add(MeshBuilder mesh, in CirclePicture picture, Vector2 point, List<Vector2> rim)
    {
        mesh.AddVertex(new(point, 0), VertexColor, picture.At(point));
        rim.Add(point);
    }

    // A line to the right of a point inside crosses the rims an odd number of times.
    static bool Contains(Vector2 p, List<Vector2> outer, List<Vector2> inner) => (Crossings(p, outer) + Crossings(p, inner)) % 2 == 1;

    static int Crossings(Vector2 p, List<Vector2> rim)
    {
        var count = 0;
        for (var i = 0; i < rim.Count; i++)
        {
            Vector2 a = rim[i], b = rim[(i + 1) % rim.Count];
            if (a.Y <= p.Y != b.Y <= p.Y && p.X < a.X + (b.X - a.X) * (p.Y - a.Y) / (b.Y - a.Y)) count++;
        }
        return count;
    }
}
