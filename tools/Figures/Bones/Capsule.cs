namespace Figures.Bones;

/// <summary>A part of the body that nothing hanging may enter.</summary>
readonly record struct Capsule(Vector3 From, Vector3 To, float Radius)
{
    public Vector3 PushOut(Vector3 p)
    {
        Vector3 axis = To - From, on = From + axis * Math.Clamp(Dot(p - From, axis) / Math.Max(axis.LengthSquared(), 1e-6f), 0, 1), away = p - on;
        return away.LengthSquared() >= Radius * Radius ? p : on + Unit(away) * Radius;
    }
}
