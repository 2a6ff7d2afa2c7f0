using System.Numerics;
using Platform.Core;
using Platform.Maths;

namespace Platform.Collisions;

/// <summary>A shape that rays hit while it runs.</summary>
public abstract class Collider : Component
{
    /// <summary>In the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>This collider alone, whatever its layer and whether or not it runs.</summary>
    public bool Raycast(Ray ray, float length, out Hit hit)
    {
        hit = default;
        var direction = Angles.Normalize(ray.Direction);
        if (direction == Vector3.Zero || !Matrix4x4.Invert(Transform.LocalToWorld, out var toLocal)) return false;
        // The local direction keeps the scale, so distances along it are those of the world.
        if (!Meets(Vector3.Transform(ray.Origin, toLocal), Vector3.TransformNormal(direction, toLocal), length, out var distance)) return false;
        hit = new(this, ray.Origin + direction * distance, distance);
        return true;
    }

    private protected abstract bool Meets(Vector3 origin, Vector3 direction, float length, out float distance);

    protected internal override void OnEnable() => Physics.Colliders.Add(this);
    protected internal override void OnDisable() => Physics.Colliders.Remove(this);
}
