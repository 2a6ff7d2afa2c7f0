/*
 * Describes a box in the object's own space, where Boxes.Enters tests the ray, and gives its
 * bounds in the world.
 */
using System.Numerics;
using Platform.Maths;

namespace Platform.Collisions;

public sealed class BoxCollider : Collider
{
    /// <summary>In the object's own space, like the size.</summary>
    public Vector3 Center { get; set; }
    public Vector3 Size { get; set; } = Vector3.One;

    public override Bounds Bounds => new Bounds(Center, Vector3.Abs(Size) / 2).Transform(Transform.LocalToWorld);

    private protected override bool Meets(Vector3 origin, Vector3 direction, float length, out float distance)
    {
        // A negative size counts as positive; otherwise the lower corner would lie above the
        // upper.
        var half = Vector3.Abs(Size) / 2;
        return Boxes.Enters(Center - half, Center + half, origin, direction, length, out distance);
    }
}
