/*
 * Turns a glTF model into one CollisionMesh. Read goes through the nodes that have a mesh, and Add
 * appends the triangles of each part to two shared lists, with the points already moved by the
 * node's transform. A mesh used by two nodes is therefore added twice, once at each place.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text.Json;
using Platform.Core;
using Platform.Files;
using Platform.World.Models;

namespace Platform.Collisions;

/// <summary>All triangles of a model as it stands, for rays.</summary>
static class CollisionMeshFile
{
    const int Triangles = 4;

    public static CollisionMesh Read(AssetFile file)
    {
        GltfData data = new(file);
        ModelFile.ReadTree(data, file.Name, out var sources, out var nodes);
        List<Vector3> points = [];
        List<int> corners = [];
        for (var i = 0; i < nodes.Length; i++)
        {
            if (GltfData.Int(sources[i], "mesh") is not (>= 0 and var mesh)) continue;
            foreach (var part in GltfData.List(data.Root.GetProperty("meshes")[mesh], "primitives"))
                if (GltfData.Int(part, "mode", Triangles) == Triangles) Add(data, part, nodes[i].Transform, points, corners);
        }
        return new([.. points], [.. corners]);
    }

    static void Add(GltfData data, JsonElement part, Transform node, List<Vector3> points, List<int> corners)
    {
        var start = points.Count;
        foreach (var p in data.Read<Vector3>(GltfData.Int(part.GetProperty("attributes"), "POSITION"))) points.Add(node.ToWorld(Mirror.Point(p)));
        var count = points.Count - start;
        // Without indices the points themselves form the triangles, three after three.
        var order = GltfData.Int(part, "indices") is >= 0 and var i ? data.Numbers(i).Select(n => (int)n) : Enumerable.Range(0, count);
        // A part counts its points from 0, the shared list does not: with 100 points already
        // there, corner 5 becomes 105.
        foreach (var corner in order)
            corners.Add(corner < count ? start + corner : throw new FormatException("a triangle names a point that is not there"));
    }
}
