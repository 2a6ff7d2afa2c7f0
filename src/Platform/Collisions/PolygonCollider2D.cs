using System;
using System.Numerics;

namespace Platform.Collisions;

public sealed class PolygonCollider2D : Collider2D
{
    /// <summary>In the object's own space; the last joins the first.</summary>
    public Vector2[] Points { get; set; } = [];

    private protected override ReadOnlySpan<Vector2> Corners => Points;
}
