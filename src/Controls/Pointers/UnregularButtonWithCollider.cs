/// <summary>A button whose hit area is the polygon of the collider beside it.</summary>
public class UnregularButtonWithCollider : Script
{
    PolygonCollider2D? polygonCollider;

    /// <param name="position">In the world, where the outline lies around the button's own position.</param>
    public bool CheckClickPoint(Vector2 position)
    {
        if (polygonCollider == null) return false;
        var at = Transform.Position;
        return ContainsPoint(polygonCollider.Points, position - new Vector2(at.X, at.Y));
    }

    protected override void OnStart() => polygonCollider = Object.Get<PolygonCollider2D>();

    // A line to the right of a point inside crosses the outline an odd number of times.
    static bool ContainsPoint(Vector2[] outline, Vector2 point)
    {
        var inside = false;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
        {
            Vector2 a = outline[i], b = outline[j];
            if (a.Y > point.Y != b.Y > point.Y && point.X < a.X + (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y)) inside = !inside;
        }
        return inside;
    }
}
