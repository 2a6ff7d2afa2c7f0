/*
 * Add and AddQuads gather points and indices in arrays, and End sends them to one mesh and draws
 * it once for each pass of the material. Both adders call Follow first, which ends the waiting
 * batch when the style changes, and then Grow. The matrix of Begin is read only in End, so
 * whatever waits must be ended before Begin sets another, or it would be drawn with the new one.
 */
namespace Platform.Graphics;

using System;
using System.Numerics;
using Platform.Objects;

/// <summary>
/// Collects small pieces (pictures, glyphs, particles) and draws neighbours of one style in one call, in the order
/// they came. Points are moved by the matrix of Begin; the view is that of the painter.
/// </summary>
public sealed class QuadBatch : IDisposable
{
    static readonly int mainTexture = ShaderProperty.Id("_MainTex");

    readonly Painter painter = Gpu.Painter;
    readonly Mesh mesh = new("Quads", dynamic: true);
    readonly PropertyBlock values = new();
    readonly Material plain = new(Shader.Find("UI/Default")!);
    /// <summary>
    /// Room for 256 quads at first: 1024 / 4 points and 1536 / 6 indices.
    /// </summary>
    QuadVertex[] vertices = new QuadVertex[1024];
    int[] indices = new int[1536];
    int vertexCount, indexCount;
    QuadStyle style;
    Matrix4x4 world = Matrix4x4.Identity;

    public void Begin(in Matrix4x4 toWorld) => world = toWorld;

    public void Add(ReadOnlySpan<QuadVertex> points, ReadOnlySpan<int> triangles, in QuadStyle like)
    {
        if (triangles.IsEmpty) return;
        Follow(like);
        Grow(points.Length, triangles.Length);
        points.CopyTo(vertices.AsSpan(vertexCount));
        // Indices count from the piece's own first point, so 0, 1, 2 become 8, 9, 10 when eight
        // points are waiting.
        for (int i = 0; i < triangles.Length; i++) indices[indexCount + i] = triangles[i] + vertexCount;
        vertexCount += points.Length;
        indexCount += triangles.Length;
    }

    /// <param name="corners">Four for each quad, round its edge.</param>
    public void AddQuads(ReadOnlySpan<QuadVertex> corners, in QuadStyle like)
    {
        // Corners beyond a multiple of four are stored but get no triangle: ten corners give two
        // quads.
        int quads = corners.Length / 4;
        if (quads == 0) return;
        Follow(like);
        Grow(corners.Length, quads * 6);
        corners.CopyTo(vertices.AsSpan(vertexCount));
        Span<int> to = indices.AsSpan(indexCount, quads * 6);
        for (int q = 0, v = vertexCount; q < quads; q++, v += 4)
        {
            Span<int> six = to.Slice(q * 6, 6);
            (six[0], six[1], six[2], six[3], six[4], six[5]) = (v, v + 1, v + 2, v, v + 2, v + 3);
        }
        vertexCount += corners.Length;
        indexCount += quads * 6;
    }

    /// <summary>Draws what is waiting; the last call of Begin's owner.</summary>
    public void End()
    {
        if (indexCount == 0) return;
        mesh.SetQuads(vertices.AsSpan(0, vertexCount));
        mesh.SetTriangles(indices.AsSpan(0, indexCount));
        Material material = style.Material.OrNull() ?? plain;
        // Cleared first, so that a batch without a texture does not keep that of the batch before.
        values.Clear();
        if (style.Texture.Exists()) values.Set(mainTexture, style.Texture);
        painter.Device.SetClip(style.Clip);
        foreach (ShaderPass pass in material.Shader.Passes)
        {
            // The style replaces the stencil of the pass but can only take channels away: Rgb (7)
            // & All (15) stays 7.
            RenderState state = pass.State with { Stencil = style.Stencil, StencilLevel = style.StencilLevel, Channels = pass.State.Channels & style.Channels };
            painter.Draw(mesh, new(0, indexCount), pass, state, material, values, world, []);
        }
        // The clip lives in the device and would cut later draws too.
        painter.Device.SetClip(null);
        vertexCount = indexCount = 0;
    }

    public void Dispose()
    {
        Objects.DestroyNow(mesh);
        Objects.DestroyNow(plain);
    }

    void Follow(in QuadStyle like)
    {
        // End must run before the new style is stored, since it draws with the old one, and before
        // points are copied, since it sets the counts to 0.
        if (indexCount > 0 && like != style) End();
        style = like;
    }

    void Grow(int points, int triangles)
    {
        if (vertexCount + points > vertices.Length) Array.Resize(ref vertices, Math.Max(vertices.Length * 2, vertexCount + points));
        if (indexCount + triangles > indices.Length) Array.Resize(ref indices, Math.Max(indices.Length * 2, indexCount + triangles));
    }
}
