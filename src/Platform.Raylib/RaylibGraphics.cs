/*
 * Carries out the game's drawing through OpenGL, partly by the library's Rlgl and partly by direct
 * calls. Textures, meshes and targets live in their stores, while this class remembers the
 * program, textures and clip in use and leaves out calls that would change nothing. That memory is
 * right only while nobody else changes OpenGL's state, so Begin wipes it. A frame goes through
 * Begin, SetPicture, the drawing and then Present.
 */
using System;
using System.Numerics;
using System.Text;
using Platform.Graphics;
using Raylib_cs;
using Color = Platform.Maths.Color;
using PixelFormat = Platform.Graphics.PixelFormat;
using TextureFilter = Platform.Graphics.TextureFilter;
using TextureWrap = Platform.Graphics.TextureWrap;

namespace Platform.Raylib;

/// <summary>Draws on the open window. What is set already is not set again.</summary>
public sealed unsafe class RaylibGraphics : IGraphicsDevice
{
    /// <summary>
    /// BindTexture takes slots 0 to 15; another number throws from the array.
    /// </summary>
    const int Slots = 16;

    readonly TextureStore textures = new();
    readonly MeshStore meshes = new();
    readonly TargetStore targets;
    readonly StateCache state = new();
    readonly int[] bound = new int[Slots];
    /// <summary>
    /// target is what the caller asked for, with 0 for the window. picture is the target that then
    /// stands in for the window, or 0 when drawing goes straight to it.
    /// </summary>
    int program, slot, picture, target;
    PixelRect pictureSize, windowSize;
    PixelRect? clip;

    /// <summary>
    /// Begin already calls OpenGL, so the window must be open and Gl loaded before this runs.
    /// </summary>
    public RaylibGraphics()
    {
        targets = new(textures);
        Begin();
    }

    /// <summary>Frames drawn and triangles in them, for measuring.</summary>
    public int Calls { get; private set; }
    public long Triangles { get; private set; }

    /// <summary>At the start of a frame, and after the window library has drawn something itself.</summary>
    public void Begin()
    {
        // The world is left-handed: seen from its front a triangle runs clockwise.
        Gl.FrontFace(Gl.Cw);
        // With the memories emptied, the next call of each kind reaches OpenGL even if its value
        // is the same as before.
        state.Forget();
        meshes.Forget();
        ForgetTextures();
        program = 0;
        Calls = 0;
        Triangles = 0;
        clip = null;
        Gl.Disable(Gl.ScissorTest);
    }

    /// <summary>What is drawn into the window goes into a picture of this size first if it differs from the window's.</summary>
    public void SetPicture(int width, int height, int windowWidth, int windowHeight)
    {
        windowSize = new(0, 0, windowWidth, windowHeight);
        var size = new PixelRect(0, 0, width, height);
        // A picture of 800 x 450 in a window of 1600 x 900 is made once and kept. When the size
        // asked for becomes 1600 x 900, it is deleted here and none is made below, as the sizes
        // agree.
        if (picture != 0 && size != pictureSize)
        {
            DeleteTarget(picture);
            picture = 0;
        }
        pictureSize = size;
        if (picture == 0 && size != windowSize) picture = CreateTarget(width, height, PixelFormat.Rgba32, true, 1, out _);
    }

    /// <summary>Brings the stretched picture into the window.</summary>
    public void Present()
    {
        if (picture != 0) targets.Show(picture, windowSize);
    }

    public int CreateTexture(int width, int height, PixelFormat format, ReadOnlySpan<byte> pixels, bool mipmaps)
    {
        ForgetTextures();
        return textures.Create(width, height, format, pixels, mipmaps);
    }

    public void UpdateTexture(int texture, PixelRect area, ReadOnlySpan<byte> pixels)
    {
        ForgetTextures();
        textures.Update(texture, area, pixels);
    }

    public void SetSampling(int texture, TextureFilter filter, TextureWrap wrap)
    {
        if (texture == 0) return;
        ForgetTextures();
        textures.Sample(texture, filter, wrap);
    }

    public void ReadTexture(int texture, PixelRect area, Span<byte> rgba)
    {
        // Reading needs the texture bound as a target, so afterwards the one chosen by SetTarget
        // is bound again and drawing goes on there.
        targets.BindTexture(texture);
        ReadPixels(area, rgba);
        targets.Bind(target == 0 ? picture : target);
    }

    public void DeleteTexture(int texture)
    {
        ForgetTextures();
        textures.Delete(texture);
    }

    public int CreateTarget(int width, int height, PixelFormat format, bool depth, int samples, out int texture)
    {
        ForgetTextures();
        return targets.Create(width, height, format, depth, samples, out texture);
    }

    public void Resolve(int target)
    {
        // The parameter hides the field of the same name; this.target is the one to return to.
        targets.Resolve(target);
        targets.Bind(this.target == 0 ? picture : this.target);
    }

    public void DeleteTarget(int target)
    {
        ForgetTextures();
        targets.Delete(target);
    }

    public void SetTarget(int target, PixelRect viewport)
    {
        this.target = target;
        targets.Bind(target == 0 ? picture : target);
        Gl.Viewport(viewport.X, viewport.Y, viewport.Width, viewport.Height);
    }

    public void Clear(Color? color, bool depth)
    {
        // OpenGL clears only inside the scissor area and through the write masks, so clip, state
        // and stencil mask are set first. The clip stays off afterwards: a caller that wants one
        // must set it after clearing.
        SetClip(null);
        state.Use(RenderState.Solid);
        Gl.StencilMask(255);
        if (color is { } c) Gl.ClearColor(c.R, c.G, c.B, c.A);
        Gl.ClearStencil(0);
        // Stencil goes together with depth. Without a colour and without depth nothing is cleared.
        Gl.Clear((color is null ? 0 : Gl.ColorBit) | (depth ? Gl.DepthBit | Gl.StencilBit : 0));
    }

    public void ReadPixels(PixelRect area, Span<byte> rgba)
    {
        var row = area.Width * 4;
        // OpenGL writes through the bare pointer and knows nothing of the span's length, so this
        // check must come first. An area of 10 x 4 needs 160 bytes; a longer span is filled only
        // at its front.
        if (rgba.Length < row * area.Height) throw new ArgumentException($"{area} needs {row * area.Height} bytes");
        fixed (byte* p = rgba) Gl.ReadPixels(area.X, area.Y, area.Width, area.Height, Gl.Rgba, Gl.UnsignedByte, p);
        // Rows up to 4096 pixels wide fit on the stack, wider ones go to the heap.
        var spare = row <= 16384 ? stackalloc byte[row] : new byte[row];
        // OpenGL delivers the bottom row first, callers get the top row first. With five rows, 0
        // and 4 change places, then 1 and 3, and the middle one stays.
        for (int low = 0, high = area.Height - 1; low < high; low++, high--)
        {
            Span<byte> a = rgba.Slice(low * row, row), b = rgba.Slice(high * row, row);
            a.CopyTo(spare);
            b.CopyTo(a);
            spare.CopyTo(b);
        }
    }

    public int CreateProgram(string vertex, string fragment, out string error) => Programs.Create(vertex, fragment, out error);

    public int UniformLocation(int program, string name)
    {
        // OpenGL wants a closing zero. It answers -1 for a name that the program does not use, and
        // SetUniform passes over such a location.
        fixed (byte* p = Encoding.UTF8.GetBytes(name + "\0")) return Rlgl.GetLocationUniform((uint)program, (sbyte*)p);
    }

    public void DeleteProgram(int program)
    {
        // The id may come back for a new program, which UseProgram would then skip as already in
        // use.
        if (this.program == program) this.program = 0;
        Gl.DeleteProgram((uint)program);
    }

    public void UseProgram(int program)
    {
        if (this.program == program) return;
        this.program = program;
        Rlgl.EnableShader((uint)program);
    }

    public void SetUniform(int location, int size, ReadOnlySpan<float> values)
    {
        if (location < 0) return;
        // The library numbers its float types from 0 for one part to 3 for four, hence size - 1.
        // Twelve values of size 4 are sent as an array of three. They go to the program in use, so
        // UseProgram comes first.
        fixed (float* p = values) Rlgl.SetUniform(location, p, size - 1, values.Length / size);
    }

    // The library takes its own order of rows and columns.
    public void SetUniform(int location, in Matrix4x4 value)
    {
        if (location >= 0) Rlgl.SetUniformMatrix(location, Matrix4x4.Transpose(value));
    }

    /// <summary>
    /// Stores the number of a slot, not of a texture; BindTexture decides what lies in that slot.
    /// </summary>
    public void SetSampler(int location, int slot) => Rlgl.SetUniform(location, &slot, (int)ShaderUniformDataType.Int, 1);

    public void BindTexture(int slot, int texture)
    {
        if (bound[slot] == texture) return;
        bound[slot] = texture;
        // The slot is switched only when its texture really changes, and slot remembers the active
        // one across calls.
        if (this.slot != slot) Rlgl.ActiveTextureSlot(this.slot = slot);
        Rlgl.EnableTexture((uint)texture);
    }

    public int CreateMesh() => meshes.Create();
    public void SetVertices(int mesh, VertexStream stream, ReadOnlySpan<byte> data, bool dynamic) => meshes.SetVertices(mesh, stream, data, dynamic);
    public void SetIndices(int mesh, ReadOnlySpan<int> indices, bool dynamic) => meshes.SetIndices(mesh, indices, dynamic);
    public void DeleteMesh(int mesh) => meshes.Delete(mesh);

    public void SetClip(PixelRect? area)
    {
        if (area == clip) return;
        clip = area;
        if (area is { } a)
        {
            Gl.Enable(Gl.ScissorTest);
            // OpenGL refuses negative sizes and would keep the old area. Cut to 0, such an area
            // hides everything.
            Gl.Scissor(a.X, a.Y, Math.Max(0, a.Width), Math.Max(0, a.Height));
        }
        else Gl.Disable(Gl.ScissorTest);
    }

    public void Draw(int mesh, int first, int count, in RenderState state)
    {
        this.state.Use(state);
        meshes.Draw(mesh, first, count);
        Calls++;
        // count is in vertices or indices, three to a triangle: 36 adds 12.
        Triangles += count / 3;
    }

    // The library binds a picture to the present slot whenever it works on one.
    void ForgetTextures()
    {
        // No texture or slot has the number -1, so even binding texture 0 is carried out next
        // time.
        Array.Fill(bound, -1);
        slot = -1;
    }
}
