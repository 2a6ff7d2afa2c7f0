using System.Numerics;

namespace Platform.Animation;

static class Blend
{
    /// <summary>Between two rotations by the shorter way; good for the small steps between keys and poses.</summary>
    public static Vector4 Turn(Vector4 a, Vector4 b, float t)
    {
        if (Vector4.Dot(a, b) < 0) b = -b;
        return Vector4.Normalize(Vector4.Lerp(a, b, t));
    }
}
