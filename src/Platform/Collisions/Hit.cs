using System.Numerics;
using Platform.Core;

namespace Platform.Collisions;

/// <param name="Distance">In world units from the ray's origin.</param>
public readonly record struct Hit(Collider Collider, Vector3 Point, float Distance)
{
    public Transform Transform => Collider.Transform;
}
