using System;
using System.Numerics;

namespace Platform.Collisions;

static class Boxes
{
    /// <summary>Where the ray enters the box; none when it starts inside.</summary>
    public static bool Enters(Vector3 min, Vector3 max, Vector3 origin, Vector3 direction, float length, out float distance)
    {
        var meets = Crosses(min, max, origin, Vector3.One / direction, length, out distance);
        return meets && distance > 0;
    }

    /// <summary>The same with the inverse direction, for many boxes; distance 0 when it starts inside.</summary>
    public static bool Crosses(Vector3 min, Vector3 max, Vector3 origin, Vector3 inverse, float length, out float distance)
    {
        float near = 0, far = length;
        for (var axis = 0; axis < 3; axis++)
        {
            if (float.IsInfinity(inverse[axis]))
            {
                if (origin[axis] < min[axis] || origin[axis] > max[axis])
                {
                    distance = 0;
                    return false;
                }
                continue;
            }
            float a = (min[axis] - origin[axis]) * inverse[axis], b = (max[axis] - origin[axis]) * inverse[axis];
            near = Math.Max(near, Math.Min(a, b));
            far = Math.Min(far, Math.Max(a, b));
        }
        distance = near;
        return near <= far;
    }
}
