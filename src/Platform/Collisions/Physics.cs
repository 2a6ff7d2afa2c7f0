using System.Collections.Generic;
using System.Numerics;

namespace Platform.Collisions;

/// <summary>Questions about the running colliders. Nothing here moves by itself.</summary>
public static class Physics
{
    internal static readonly List<Collider> Colliders = [];

    /// <summary>Nearest first; at equal distance the collider that was enabled first.</summary>
    /// <param name="layerMask">Bit n stands for layer n.</param>
    public static List<Hit> RayAll(Vector3 origin, Vector3 direction, float length, int layerMask = -1)
    {
        List<Hit> hits = [];
        RayAll(new(origin, direction), length, layerMask, hits);
        return hits;
    }

    /// <summary>Into a list of the caller's, which is emptied first.</summary>
    public static void RayAll(Ray ray, float length, int layerMask, List<Hit> hits)
    {
        hits.Clear();
        foreach (var collider in Colliders)
        {
            if ((1 << collider.Object.Layer & layerMask) == 0 || !collider.Raycast(ray, length, out var hit)) continue;
            var at = hits.Count;
            while (at > 0 && hits[at - 1].Distance > hit.Distance) at--;
            hits.Insert(at, hit);
        }
    }
}
