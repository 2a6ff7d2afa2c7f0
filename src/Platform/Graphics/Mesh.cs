using System;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform.Core;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>
/// Triangles on the device. Arrays can be given again at any time: those of a dynamic mesh keep their memory, so new
/// points in every frame cost no garbage. Only what is set is stored; missing colours read as white.
/// </summary>
public sealed class Mesh(string name, bool dynamic = false) : EngineObject
{
    readonly IGraphicsDevice device = Gpu.Device;
    readonly bool dynamic = dynamic;
    int indexCount = -1;
    SubMesh[] parts = [];

    public override string Name { get; set; } = name;
    public int VertexCount { get; private set; }
    /// <summary>Indices, or vertices when there are none.</summary>
    public int Count => indexCount < 0 ? VertexCount : indexCount;
    /// <summary>Around the points; follows from Positions.</summary>
    public Vector3 Minimum { get; set; }
    public Vector3 Maximum { get; set; }
    /// <summary>One for each material; none means one part with everything.</summary>
    public ReadOnlySpan<SubMesh> Parts => parts;

    /// <summary>Its number on the device.</summary>
    public int Handle { get; } = Gpu.Device.CreateMesh();

    public void SetPositions(ReadOnlySpan<Vector3> points, bool measure = true)
    {
        VertexCount = points.Length;
        Put(VertexStream.Position, points);
        if (measure) Measure(points);
    }

    public void SetNormals(ReadOnlySpan<Vector3> v) => Put(VertexStream.Normal, v);
    public void SetUvs(ReadOnlySpan<Vector2> v) => Put(VertexStream.Uv, v);
    public void SetUvs2(ReadOnlySpan<Vector2> v) => Put(VertexStream.Uv2, v);
    public void SetColors(ReadOnlySpan<Color32> v) => Put(VertexStream.Color, v);
    public void SetTangents(ReadOnlySpan<Vector4> v) => Put(VertexStream.Tangent, v);
    /// <summary>Four bones a point and how much each of them counts.</summary>
    public void SetBones(ReadOnlySpan<Color32> bones, ReadOnlySpan<Vector4> weights)
    {
        Put(VertexStream.Bones, bones);
        Put(VertexStream.Weights, weights);
    }

    /// <summary>Position, uv and colour at once, for what is built anew often.</summary>
    public void SetQuads(ReadOnlySpan<QuadVertex> v)
    {
        VertexCount = v.Length;
        Put(VertexStream.Quad, v);
    }

    public void SetTriangles(ReadOnlySpan<int> indices)
    {
        indexCount = indices.Length;
        device.SetIndices(Handle, indices, dynamic);
    }

    public void SetParts(ReadOnlySpan<SubMesh> value) => parts = value.ToArray();

    protected internal override void Release() => device.DeleteMesh(Handle);

    // As textures: what is collected frees its memory on the device.
    ~Mesh()
    {
        if (!IsDestroyed) FrameLoop.Post(FreeLate);
    }

    void FreeLate()
    {
        if (ReferenceEquals(device, Gpu.Device)) Release();
    }

    void Put<T>(VertexStream stream, ReadOnlySpan<T> data) where T : unmanaged =>
        device.SetVertices(Handle, stream, MemoryMarshal.AsBytes(data), dynamic);

    void Measure(ReadOnlySpan<Vector3> points)
    {
        Vector3 low = points.IsEmpty ? default : points[0], high = low;
        foreach (var p in points)
        {
            low = Vector3.Min(low, p);
            high = Vector3.Max(high, p);
        }
        Minimum = low;
        Maximum = high;
    }
}
