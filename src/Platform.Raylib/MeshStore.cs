/*
 * Keeps meshes on the card and hands out small numbers for them. Create makes an empty vertex
 * array, SetVertices and SetIndices fill its buffers, and Draw picks the call by whether indices
 * exist. These last three go through Bind, which skips the switch when the array is already
 * current according to bound. After other code has bound a vertex array, Forget must be called
 * before the next use.
 */
using System;
using System.Collections.Generic;
using Platform.Graphics;
using Raylib_cs;

namespace Platform.Raylib;

/// <summary>Vertex arrays on the card, one buffer for each stream.</summary>
sealed unsafe class MeshStore
{
    sealed class Entry
    {
        public uint Array, Indices;
        /// <summary>
        /// Indexed by VertexStream; 0 means that the stream has no buffer yet.
        /// </summary>
        public readonly uint[] Buffers = new uint[9];
    }

    /// <summary>
    /// The null at place 0 keeps 0 from ever being a mesh's number. Deleted meshes leave null too,
    /// until Create reuses the place.
    /// </summary>
    readonly List<Entry?> meshes = [null];
    readonly Stack<int> free = new();
    uint bound;

    public MeshStore()
    {
        // What a mesh lacks reads as white, and as no bones.
        float* white = stackalloc float[] { 1, 1, 1, 1 }, none = stackalloc float[] { 0, 0, 0, 0 };
        for (var i = 0; i < 8; i++) Rlgl.SetVertexAttributeDefault(i, i == (int)VertexStream.Color ? white : none, 3, 4);
    }

    public int Create()
    {
        var e = new Entry { Array = Rlgl.LoadVertexArray() };
        // After Delete(3) the next Create returns 3 again, so a number kept past its deletion
        // would reach a different mesh.
        if (free.TryPop(out var place)) meshes[place] = e;
        else
        {
            place = meshes.Count;
            meshes.Add(e);
        }
        return place;
    }

    public void SetVertices(int mesh, VertexStream stream, ReadOnlySpan<byte> data, bool dynamic)
    {
        var e = Bind(mesh);
        ref var buffer = ref e.Buffers[(int)stream];
        var isNew = buffer == 0;
        Fill(Gl.ArrayBuffer, ref buffer, data, dynamic);
        // The vertex array remembers buffer and layout, and Fill later replaces only the content
        // of that same buffer. So the layout is told once.
        if (!isNew) return;
        switch (stream)
        {
            // One buffer feeds three attributes: position takes bytes 0 to 11, Uv 12 to 19, colour
            // 20 to 23. A change to the fields of QuadVertex must be repeated in these offsets.
            case VertexStream.Quad:
                Attribute(VertexStream.Position, 3, Gl.Float, false, sizeof(QuadVertex), 0);
                Attribute(VertexStream.Uv, 2, Gl.Float, false, sizeof(QuadVertex), 12);
                Attribute(VertexStream.Color, 4, Gl.UnsignedByte, true, sizeof(QuadVertex), 20);
                break;
            case VertexStream.Color or VertexStream.Bones:
                // Colour is normalised, so a byte of 255 reads as 1 in the shader; a bone number
                // of 255 stays 255.
                Attribute(stream, 4, Gl.UnsignedByte, stream == VertexStream.Color, 4, 0);
                break;
            default:
                var parts = stream switch { VertexStream.Position or VertexStream.Normal => 3, VertexStream.Uv or VertexStream.Uv2 => 2, _ => 4 };
                Attribute(stream, parts, Gl.Float, false, parts * 4, 0);
                break;
        }
    }

    public void SetIndices(int mesh, ReadOnlySpan<int> indices, bool dynamic)
    {
        var e = Bind(mesh);
        // The vertex array also records its index buffer, so Bind has to run before this or
        // another mesh would get the indices.
        Fill(Gl.ElementBuffer, ref e.Indices, System.Runtime.InteropServices.MemoryMarshal.AsBytes(indices), dynamic);
    }

    public void Delete(int mesh)
    {
        // A second Delete ends here, which keeps a number from being pushed onto free twice.
        if (meshes[mesh] is not { } e) return;
        meshes[mesh] = null;
        free.Push(mesh);
        foreach (var buffer in e.Buffers)
        {
            if (buffer != 0) Rlgl.UnloadVertexBuffer(buffer);
        }
        if (e.Indices != 0) Rlgl.UnloadVertexBuffer(e.Indices);
        Rlgl.UnloadVertexArray(e.Array);
        // OpenGL may give the freed id to a new array, which Bind would then wrongly take for
        // current.
        bound = 0;
    }

    public void Draw(int mesh, int first, int count)
    {
        var e = Bind(mesh);
        // With indices, first counts indices and becomes an offset in bytes: 6 gives 24. Without
        // them it counts vertices.
        if (e.Indices != 0) Gl.DrawElements(Gl.Triangles, count, Gl.UnsignedInt, first * 4);
        else Gl.DrawArrays(Gl.Triangles, first, count);
    }

    public void Forget() => bound = 0;

    Entry Bind(int mesh)
    {
        var e = meshes[mesh] ?? throw new InvalidOperationException($"Mesh {mesh} is deleted");
        if (bound != e.Array) Rlgl.EnableVertexArray(bound = e.Array);
        return e;
    }

    // Given anew as a whole, so that the card need not finish reading the old content first.
    static void Fill(uint kind, ref uint buffer, ReadOnlySpan<byte> data, bool dynamic)
    {
        if (buffer == 0)
        {
            uint id;
            Gl.GenBuffers(1, &id);
            buffer = id;
        }
        Gl.BindBuffer(kind, buffer);
        fixed (byte* p = data) Gl.BufferData(kind, data.Length, p, dynamic ? Gl.StreamUse : Gl.StaticUse);
    }

    static void Attribute(VertexStream place, int parts, uint type, bool normalized, int stride, int offset)
    {
        Rlgl.SetVertexAttribute((uint)place, parts, (int)type, normalized, stride, offset);
        Rlgl.EnableVertexAttribute((uint)place);
    }
}
