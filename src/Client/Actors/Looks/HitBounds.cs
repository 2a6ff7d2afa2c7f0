/// <summary>The four sides of a large monster's box, so that hits show on its surface.</summary>
public class HitBounds : Script
{
    const float Thickness = 0.1f;

    public BoxCollider[] boundObjs = [];

    /// <summary>A second point on each side.</summary>
    public Transform[] points = [];

    public void InitBounds(BoxCollider col)
    {
        Vector3 c = col.Center, half = col.Size / 2;
        Place(0, new(c.X - half.X, 0, c.Z), new(Thickness, col.Size.Y, col.Size.Z), c.Y);
        Place(1, new(c.X + half.X, 0, c.Z), new(Thickness, col.Size.Y, col.Size.Z), c.Y);
        Place(2, new(c.X, 0, c.Z + half.Z), new(col.Size.X, col.Size.Y, Thickness), c.Y);
        Place(3, new(c.X, 0, c.Z - half.Z), new(col.Size.X, col.Size.Y, Thickness), c.Y);
    }

    /// <summary>Where the line crosses the side that was hit.</summary>
    public Vector3 GetBoundPoint(Transform hit, Vector3 point, Vector3 direct)
    {
        if (boundObjs.Length == 0) return default;
        var side = Array.FindIndex(boundObjs, bound => bound.Transform == hit);
        if (side < 0) return point;
        var along = hit.Position - points[side].Position;
        return LineCrossPlane(point, direct, Angles.Normalize(new(-along.Z, 0, along.X)), hit.Position);
    }

    static Vector3 LineCrossPlane(Vector3 point, Vector3 direct, Vector3 planeNormal, Vector3 planePoint)
    {
        var d = Angles.Normalize(direct);
        var a = Vector3.Dot(d, planeNormal);
        // A line beside the plane crosses it far away.
        if (a == 0) a = 0.01f;
        return point + Vector3.Dot(planePoint - point, planeNormal) / a * d;
    }

    void Place(int side, Vector3 position, Vector3 size, float height)
    {
        boundObjs[side].Transform.LocalPosition = position;
        (boundObjs[side].Center, boundObjs[side].Size) = (new(0, height, 0), size);
    }
}
