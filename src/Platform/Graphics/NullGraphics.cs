/*
 * Takes the place of a graphics device without touching one: it hands out numbers, counts what it
 * receives and, while Keep is on, records draws and uniform values for a test to read. SetTarget,
 * UseProgram, BindTexture and SetClip only store the current state, which Draw copies into a
 * DrawCall, so they must come before the draw they belong to. One counter numbers textures,
 * targets, programs and meshes alike.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>Draws nothing.</summary>
public sealed class NullGraphics : IGraphicsDevice
{
    readonly HashSet<int> alive = [];
    /// <summary>
    /// Numbered across all programs, so the location alone is enough as the key of uniforms.
    /// </summary>
    readonly Dictionary<(int Program, string Name), int> locations = [];
    readonly Dictionary<int, float[]> uniforms = [];
    int last, target, program, texture;
    PixelRect? clip;

    /// <summary>Only with <see cref="Keep"/>; grows until the test clears it.</summary>
    public List<DrawCall> Calls { get; } = [];
    /// <summary>Remembers calls and what programs were given.</summary>
    public bool Keep { get; set; }
    /// <summary>Textures, targets, programs and meshes not yet deleted.</summary>
    public int Alive => alive.Count;
    /// <summary>Bytes of vertices and indices received so far.</summary>
    public long Uploaded { get; private set; }
    public int Clears { get; private set; }

    /// <summary>What the program was last given under this name.</summary>
    public ReadOnlySpan<float> Uniform(int ofProgram, string name) =>
        locations.TryGetValue((ofProgram, name), out var l) && uniforms.TryGetValue(l, out var v) ? v : default;

    public int CreateTexture(int width, int height, PixelFormat format, ReadOnlySpan<byte> pixels, bool mipmaps) => New();
    public void UpdateTexture(int texture, PixelRect area, ReadOnlySpan<byte> pixels) { }
    public void SetSampling(int texture, TextureFilter filter, TextureWrap wrap) { }
    public void ReadTexture(int texture, PixelRect area, Span<byte> rgba) => rgba.Clear();
    public void DeleteTexture(int texture) => alive.Remove(texture);

    /// <summary>
    /// The target and its texture share one number, so together they count once in Alive, and
    /// deleting either takes it away.
    /// </summary>
    public int CreateTarget(int width, int height, PixelFormat format, bool depth, int samples, out int texture) => texture = New();
    public void Resolve(int target) { }
    public void DeleteTarget(int target) => alive.Remove(target);
    public void SetTarget(int target, PixelRect viewport) => this.target = target;
    public void Clear(Color? color, bool depth) => Clears++;
    public void ReadPixels(PixelRect area, Span<byte> rgba) => rgba.Clear();

    public int CreateProgram(string vertex, string fragment, out string error)
    {
        error = "";
        return New();
    }

    public int UniformLocation(int program, string name)
    {
        // Keep must be on before locations are asked for: until then each is 0 and none is stored,
        // so Uniform finds nothing.
        if (!Keep) return 0;
        // Count is read before the entry is added, so the numbers run 0, 1, 2.
        if (!locations.TryGetValue((program, name), out var l)) locations[(program, name)] = l = locations.Count;
        return l;
    }

    public void DeleteProgram(int program) => alive.Remove(program);
    public void UseProgram(int program) => this.program = program;

    public void SetUniform(int location, int size, ReadOnlySpan<float> values)
    {
        if (!Keep) return;
        // The array is reused while the length stays the same, so a span got from Uniform shows
        // later values as well.
        if (!uniforms.TryGetValue(location, out var v) || v.Length != values.Length) uniforms[location] = v = new float[values.Length];
        values.CopyTo(v);
    }

    public void SetUniform(int location, in Matrix4x4 value) =>
        SetUniform(location, 16, System.Runtime.InteropServices.MemoryMarshal.CreateReadOnlySpan(in value.M11, 16));

    public void SetSampler(int location, int slot) { }

    public void BindTexture(int slot, int texture)
    {
        // A recorded call tells only the texture of slot 0.
        if (slot == 0) this.texture = texture;
    }

    public int CreateMesh() => New();
    public void SetVertices(int mesh, VertexStream stream, ReadOnlySpan<byte> data, bool dynamic) => Uploaded += data.Length;
    public void SetIndices(int mesh, ReadOnlySpan<int> indices, bool dynamic) => Uploaded += indices.Length * 4;
    public void DeleteMesh(int mesh) => alive.Remove(mesh);
    public void SetClip(PixelRect? area) => clip = area;

    public void Draw(int mesh, int first, int count, in RenderState state)
    {
        if (Keep) Calls.Add(new(target, program, texture, mesh, first, count, state, clip));
    }

    int New()
    {
        // Counting up first makes handles start at 1; 0 stays free for the window, as
        // Painter.SetTarget uses it.
        alive.Add(++last);
        return last;
    }
}
