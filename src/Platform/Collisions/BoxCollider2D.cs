/*
 * Gives Collider2D the four corners of a rectangle around the object's origin, in order along its
 * edge.
 */
using System;
using System.Numerics;

namespace Platform.Collisions;

public sealed class BoxCollider2D : Collider2D
{
    /// <summary>
    /// Refilled at each request, so a span handed out earlier changes too.
    /// </summary>
    readonly Vector2[] corners = new Vector2[4];

    public Vector2 Size { get; set; } = Vector2.One;

    private protected override ReadOnlySpan<Vector2> Corners
    {
        get
        {
            var half = Size / 2;
            (corners[0], corners[1], corners[2], corners[3]) = (-half, new(-half.X, half.Y), half, new(half.X, -half.Y));
            return corners;
        }
    }
}
