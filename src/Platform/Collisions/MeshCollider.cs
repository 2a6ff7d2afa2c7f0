/*
 * Lets a CollisionMesh be hit as a collider; without a living mesh its bounds shrink to the
 * object's position and no ray meets it.
 */
using System.Numerics;
using Platform.Core;
using Platform.Maths;

namespace Platform.Collisions;

public sealed class MeshCollider : Collider
{
    public CollisionMesh? Mesh { get; set; }

    public override Bounds Bounds => Mesh.Exists() ? Mesh.Bounds.Transform(Transform.LocalToWorld) : new(Transform.Position, Vector3.Zero);

    private protected override bool Meets(Vector3 origin, Vector3 direction, float length, out float distance)
    {
        distance = 0;
        return Mesh.Exists() && Mesh.Meets(origin, direction, length, out distance);
    }
}
