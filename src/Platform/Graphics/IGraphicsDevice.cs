using System;
using System.Numerics;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>
/// What draws. Everything is named by a number; 0 is none, and as a target it is the window.
/// Clip space: x right, y up, z from -1 (near) to 1. Pictures come and go with their top row first, while uv and
/// pixel rectangles count from the bottom left.
/// </summary>
public interface IGraphicsDevice
{
    int CreateTexture(int width, int height, PixelFormat format, ReadOnlySpan<byte> pixels, bool mipmaps = false);
    void UpdateTexture(int texture, PixelRect area, ReadOnlySpan<byte> pixels);
    void SetSampling(int texture, TextureFilter filter, TextureWrap wrap);
    /// <summary>Four bytes a pixel.</summary>
    void ReadTexture(int texture, PixelRect area, Span<byte> rgba);
    void DeleteTexture(int texture);

    /// <summary>The picture drawn there is the texture; with more than one sample it is ready after <see cref="Resolve"/>.</summary>
    int CreateTarget(int width, int height, PixelFormat format, bool depth, int samples, out int texture);
    void Resolve(int target);
    /// <summary>Deletes its texture too.</summary>
    void DeleteTarget(int target);
    void SetTarget(int target, PixelRect viewport);
    /// <summary>The whole target, whatever the viewport.</summary>
    void Clear(Color? color, bool depth);
    /// <summary>Four bytes a pixel from the present target.</summary>
    void ReadPixels(PixelRect area, Span<byte> rgba);

    /// <returns>0 when the text does not compile; the error says why.</returns>
    int CreateProgram(string vertex, string fragment, out string error);
    /// <returns>-1 when the program does not use it.</returns>
    int UniformLocation(int program, string name);
    void DeleteProgram(int program);
    void UseProgram(int program);
    /// <summary>Of the present program: one or more values of 1 to 4 floats each.</summary>
    void SetUniform(int location, int size, ReadOnlySpan<float> values);
    void SetUniform(int location, in Matrix4x4 value);
    void SetSampler(int location, int slot);
    void BindTexture(int slot, int texture);

    int CreateMesh();
    /// <summary>A dynamic array that is filled again with as many bytes or fewer keeps its memory.</summary>
    void SetVertices(int mesh, VertexStream stream, ReadOnlySpan<byte> data, bool dynamic);
    void SetIndices(int mesh, ReadOnlySpan<int> indices, bool dynamic);
    void DeleteMesh(int mesh);

    /// <summary>Null draws everywhere.</summary>
    void SetClip(PixelRect? area);
    /// <summary>Triangles: first and count are indices, or vertices when the mesh has no indices.</summary>
    void Draw(int mesh, int first, int count, in RenderState state);
}
