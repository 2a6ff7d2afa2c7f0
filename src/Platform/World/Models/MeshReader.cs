/*
 * Gathers all triangle primitives of a glTF mesh into common lists of points and corners, and
 * makes one mesh of them. The constructor calls Add for each primitive, which appends its points,
 * its triangles turned into the game's space, one part and one material number. Fill keeps the
 * attribute lists in step with the positions, whichever primitives have the attribute. Make only
 * hands the finished lists to a new Mesh, so the reading can happen earlier and elsewhere.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text.Json;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.World.Models;

/// <summary>One mesh with a part for each of its primitives: read on any thread, made on the game's.</summary>
sealed class MeshReader
{
    readonly GltfData data;
    readonly string name;
    /// <summary>
    /// After each Add, a list of an attribute is either empty or as long as the positions, so one
    /// index fits them all.
    /// </summary>
    readonly List<Vector3> positions = [], normals = [];
    readonly List<Vector2> uvs = [], uvs2 = [];
    readonly List<Vector4> tangents = [], weights = [];
    readonly List<Color32> colors = [], bones = [];
    readonly List<int> triangles = [], materials = [];
    readonly List<SubMesh> parts = [];

    /// <summary>The number of each part's material, -1 for none.</summary>
    public IReadOnlyList<int> Materials => materials;

    public MeshReader(GltfData data, JsonElement source, string otherwise)
    {
        (this.data, name) = (data, GltfData.Text(source, "name", otherwise));
        foreach (var primitive in GltfData.List(source, "primitives"))
        {
            // Mode 4 is triangles, and also what a missing mode means. Points, lines and strips
            // are left out, along with their part and material, so those two lists still match.
            if (GltfData.Int(primitive, "mode", 4) == 4) Add(primitive);
        }
    }

    public Mesh Make()
    {
        var mesh = new Mesh(name);
        // The spans look straight into the lists, so nothing may be added to these during the
        // calls.
        mesh.SetPositions(CollectionsMarshal.AsSpan(positions));
        mesh.SetNormals(CollectionsMarshal.AsSpan(normals));
        if (uvs.Count > 0) mesh.SetUvs(CollectionsMarshal.AsSpan(uvs));
        if (uvs2.Count > 0) mesh.SetUvs2(CollectionsMarshal.AsSpan(uvs2));
        if (colors.Count > 0) mesh.SetColors(CollectionsMarshal.AsSpan(colors));
        if (tangents.Count > 0) mesh.SetTangents(CollectionsMarshal.AsSpan(tangents));
        if (bones.Count > 0) mesh.SetBones(CollectionsMarshal.AsSpan(bones), CollectionsMarshal.AsSpan(weights));
        mesh.SetTriangles(CollectionsMarshal.AsSpan(triangles));
        mesh.SetParts(CollectionsMarshal.AsSpan(parts));
        return mesh;
    }

    void Add(JsonElement primitive)
    {
        var has = primitive.GetProperty("attributes");
        int start = positions.Count, first = triangles.Count;
        var points = data.Read<Vector3>(GltfData.Int(has, "POSITION"));
        // Lists that grow step by step would leave several times their size behind.
        positions.EnsureCapacity(start + points.Length);
        foreach (var p in points) positions.Add(Mirror.Point(p));
        var count = positions.Count - start;

        var indices = GltfData.Int(primitive, "indices") is >= 0 and var i ? data.Numbers(i) : null;
        var corners = indices?.Length ?? count;
        triangles.EnsureCapacity(first + corners);
        // Corners that do not fill a triangle are dropped: 7 corners give two triangles.
        for (var t = 0; t + 2 < corners; t += 3)
        {
            int a = (int)(indices?[t] ?? t), b = (int)(indices?[t + 1] ?? t + 1), c = (int)(indices?[t + 2] ?? t + 2);
            // Checked against this primitive's own count, before start is added; otherwise an
            // index too high could land on a point of a later primitive.
            if (Math.Max(a, Math.Max(b, c)) >= count) throw new FormatException("a triangle names a point that is not there");
            triangles.Add(start + a);
            // The second and third corner change places, because mirroring x turns each triangle
            // round. With start 24, corners 0, 1, 2 become 24, 26, 25.
            triangles.Add(start + c);
            triangles.Add(start + b);
        }
        parts.Add(new(first, triangles.Count - first));
        materials.Add(GltfData.Int(primitive, "material"));

        Fill(normals, has, "NORMAL", start, count, default, Mirror.Point);
        // Comes after Fill, which may have padded this part with zeros, and after the triangles,
        // from which the normals are summed.
        if (!has.TryGetProperty("NORMAL", out _)) MakeNormals(first);
        // The file counts v from the top of the picture, so 0.25 becomes 0.75.
        Fill(uvs, has, "TEXCOORD_0", start, count, default, static v => new Vector2(v.X, 1 - v.Y));
        Fill(uvs2, has, "TEXCOORD_1", start, count, default, static v => new Vector2(v.X, 1 - v.Y));
        // The direction is mirrored like a point; w changes sign too, since mirroring reverses the
        // side on which the bitangent lies.
        Fill(tangents, has, "TANGENT", start, count, default, static v => new Vector4(-v.X, v.Y, v.Z, -v.W));
        // Points without weights hang wholly on their first joint.
        Fill(weights, has, "WEIGHTS_0", start, count, Vector4.UnitX, static v => v);
        Fill<Color32, Vector4>(bones, has, "JOINTS_0", start, count, default, static v => new((byte)v.X, (byte)v.Y, (byte)v.Z, (byte)v.W));
        // Read leaves the fourth number of a VEC3 at 0, which would make the colours fully
        // transparent.
        var opaque = has.TryGetProperty("COLOR_0", out var c0) && GltfData.Text(data.Root.GetProperty("accessors")[c0.GetInt32()], "type") == "VEC3";
        Fill<Color32, Vector4>(colors, has, "COLOR_0", start, count, Color32.White, v => new Color(v.X, v.Y, v.Z, opaque ? 1 : v.W));
    }

    // A list that only some parts have is filled up for the others.
    void Fill<T, TFrom>(List<T> list, JsonElement has, string name, int start, int count, T otherwise, Func<TFrom, T> turn) where TFrom : unmanaged
    {
        var accessor = GltfData.Int(has, name);
        // Nobody has had this attribute so far, so the list stays empty and Make can leave it out.
        // If a first part of 24 points has no colours and the second does, 24 whites are put in
        // before them.
        if (accessor < 0 && list.Count == 0) return;
        list.EnsureCapacity(start + count);
        while (list.Count < start) list.Add(otherwise);
        if (accessor >= 0)
        {
            foreach (var v in data.Read<TFrom>(accessor)) list.Add(turn(v));
        }
        while (list.Count < start + count) list.Add(otherwise);
    }

    void Fill<T>(List<T> list, JsonElement has, string name, int start, int count, T otherwise, Func<T, T> turn) where T : unmanaged =>
        Fill<T, T>(list, has, name, start, count, otherwise, turn);

    void MakeNormals(int first)
    {
        while (normals.Count < positions.Count) normals.Add(default);
        for (var t = first; t < triangles.Count; t += 3)
        {
            int a = triangles[t], b = triangles[t + 1], c = triangles[t + 2];
            // Left at its full length, twice the triangle's area, so that large triangles count
            // for more in the sum.
            var n = Vector3.Cross(positions[b] - positions[a], positions[c] - positions[a]);
            normals[a] += n;
            normals[b] += n;
            normals[c] += n;
        }
        for (var i = 0; i < normals.Count; i++)
        {
            // A point in no triangle, or only in flat ones, keeps zero; normalizing that would
            // give NaN.
            if (normals[i].LengthSquared() > 0) normals[i] = Vector3.Normalize(normals[i]);
        }
    }
}
