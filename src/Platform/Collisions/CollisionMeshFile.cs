namespace Platform.Collisions;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text.Json;
using Platform.Files;
using Platform.Core;
using Platform.World.Models;

/// <summary>All triangles of a model as it stands, for rays.</summary>
static class CollisionMeshFile
{
    const int Triangles = 4;

    public static CollisionMesh Read(AssetFile file)
    {
        GltfData data = new(file);
        ModelFile.ReadTree(data, file.Name, out JsonElement[] sources, out SceneObject[] nodes);
        List<Vector3> points = [];
        List<int> corners = [];
        for (int i = 0; i < nodes.Length; i++)
        {
            if (GltfData.Int(sources[i], "mesh") is not (>= 0 and var mesh)) continue;
            foreach (JsonElement part in GltfData.List(data.Root.GetProperty("meshes")[mesh], "primitives"))
                if (GltfData.Int(part, "mode", Triangles) == Triangles) Add(data, part, nodes[i].Transform, points, corners);
        }
        return new([.. points], [.. corners]);
    }

    static void Add(GltfData data, JsonElement part, Transform node, List<Vector3> points, List<int> corners)
    {
        int start = points.Count;
        foreach (Vector3 p in data.Read<Vector3>(GltfData.Int(part.GetProperty("attributes"), "POSITION"))) points.Add(node.ToWorld(Mirror.Point(p)));
        int count = points.Count - start;
        IEnumerable<int> order = GltfData.Int(part, "indices") is >= 0 and var i ? data.Numbers(i, out _).Select(n => (int)n) : Enumerable.Range(0, count);
        foreach (int corner in order)
            corners.Add(corner < count ? start + corner : throw new FormatException("a triangle names a point that is not there"));
    }
}
