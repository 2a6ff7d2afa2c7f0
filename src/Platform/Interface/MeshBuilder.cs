/*
 * Gathers vertices and, as index triples, the triangles between them. Parts splits the index list
 * into runs by texture: UseTexture opens a run at the current end, and it lasts until the next one
 * starts. Clear empties the three lists together, since indices and runs hold positions in the
 * other lists.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.Interface;

/// <summary>The points and triangles of one graphic, in its own space.</summary>
public sealed class MeshBuilder
{
    /// <summary>Triangles from First on use this texture.</summary>
    internal readonly record struct Part(Texture? Texture, int First);

    readonly List<QuadVertex> vertices = [];
    readonly List<int> indices = [];
    internal readonly List<Part> Parts = [];

    public int VertexCount => vertices.Count;
    /// <summary>
    /// Points into the list's own storage. Adding a vertex may move that storage, so hold neither
    /// this reference nor the span across AddVertex.
    /// </summary>
    public ref QuadVertex this[int vertex] => ref CollectionsMarshal.AsSpan(vertices)[vertex];
    public Span<QuadVertex> Vertices => CollectionsMarshal.AsSpan(vertices);
    public ReadOnlySpan<int> Indices => CollectionsMarshal.AsSpan(indices);

    public void Clear()
    {
        vertices.Clear();
        indices.Clear();
        Parts.Clear();
    }

    /// <summary>For what follows, in place of the graphic's main texture.</summary>
    public void UseTexture(Texture? texture)
    {
        // A run that got no triangles is dropped first. Texture A, a quad, B, then A again thus
        // leaves a single run of A.
        if (Parts.Count > 0 && Parts[^1].First == indices.Count) Parts.RemoveAt(Parts.Count - 1);
        if (Parts.Count == 0 || !ReferenceEquals(Parts[^1].Texture, texture)) Parts.Add(new Part(texture, indices.Count));
    }

    public void AddVertex(Vector3 position, Color32 color, Vector2 uv) => vertices.Add(new QuadVertex(position, uv, color));

    public void AddTriangle(int a, int b, int c)
    {
        indices.Add(a);
        indices.Add(b);
        indices.Add(c);
    }

    /// <param name="uv">xMin, yMin, xMax, yMax.</param>
    public void AddQuad(Vector2 min, Vector2 max, Vector4 uv, Color32 color)
    {
        // Taken before the corners are added, so the triangles find them behind earlier vertices:
        // with 4 present, the indices are 4, 5, 6 and 6, 7, 4.
        var first = vertices.Count;
        AddVertex(new Vector3(min, 0), color, new Vector2(uv.X, uv.Y));
        AddVertex(new Vector3(min.X, max.Y, 0), color, new Vector2(uv.X, uv.W));
        AddVertex(new Vector3(max, 0), color, new Vector2(uv.Z, uv.W));
        AddVertex(new Vector3(max.X, min.Y, 0), color, new Vector2(uv.Z, uv.Y));
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first + 2, first + 3, first);
    }
}
