/*
 * Creates, updates and deletes textures through Rlgl, turning incoming pixels from top row first
 * to bottom row first on the way. The card's id serves as the texture's number, and a table keeps
 * the format and mipmaps that Update and Sample need later. Turning uses one shared buffer, so
 * calls must not overlap.
 */
using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using Platform.Graphics;
using Raylib_cs;
using PixelFormat = Platform.Graphics.PixelFormat;
using TextureFilter = Platform.Graphics.TextureFilter;
using TextureWrap = Platform.Graphics.TextureWrap;

namespace Platform.Raylib;

/// <summary>Pictures on the card. They lie there bottom row first, so that uv counts upwards for them as for targets.</summary>
sealed unsafe class TextureStore
{
    const int MagFilter = 0x2800, MinFilter = 0x2801, WrapS = 0x2802, WrapT = 0x2803;
    const int Nearest = 0x2600, Linear = 0x2601, LinearMipLinear = 0x2703, LinearMipNearest = 0x2701;

    readonly Dictionary<int, (PixelFormat Format, bool Mipmaps)> kinds = [];
    /// <summary>
    /// Grows to the largest picture so far and never shrinks.
    /// </summary>
    byte[] turned = [];

    public int Create(int width, int height, PixelFormat format, ReadOnlySpan<byte> pixels, bool mipmaps)
    {
        // Rows are taken as tightly packed: 2 x 3 pixels of RgbaHalf need 2 * 3 * 8 = 48 bytes.
        // Longer input is accepted and the rest ignored.
        var size = width * height * Bytes(format);
        if (!pixels.IsEmpty && pixels.Length < size) throw new ArgumentException($"{width} x {height} pixels need {size} bytes, not {pixels.Length}");
        uint id;
        // Without pixels the library leaves the memory as it was.
        fixed (byte* p = pixels.IsEmpty ? new byte[size] : Turn(pixels, width * Bytes(format), height))
            id = Rlgl.LoadTexture(p, width, height, Native(format), 1);
        if (mipmaps)
        {
            int count;
            Rlgl.GenTextureMipmaps(id, width, height, Native(format), &count);
        }
        kinds[(int)id] = (format, mipmaps);
        return (int)id;
    }

    public void Update(int texture, PixelRect area, ReadOnlySpan<byte> pixels)
    {
        // The format given at creation decides how the bytes are read. An unknown texture is
        // ignored.
        if (area.IsEmpty || !kinds.TryGetValue(texture, out var kind)) return;
        var row = area.Width * Bytes(kind.Format);
        if (pixels.Length < row * area.Height) throw new ArgumentException($"{area} needs {row * area.Height} bytes, not {pixels.Length}");
        // Only the rows within the area are turned; its Y goes to the card unchanged and so counts
        // from the bottom row.
        fixed (byte* p = Turn(pixels, row, area.Height))
            Rlgl.UpdateTexture((uint)texture, area.X, area.Y, area.Width, area.Height, Native(kind.Format), p);
    }

    public void Sample(int texture, TextureFilter filter, TextureWrap wrap)
    {
        var mipmaps = kinds.TryGetValue(texture, out var kind) && kind.Mipmaps;
        // A filter that reads mipmaps would leave a texture without them incomplete. So Trilinear
        // gives LinearMipLinear with mipmaps but plain Linear without, and Point gives Nearest in
        // both cases.
        var far = filter == TextureFilter.Point ? Nearest : !mipmaps ? Linear : filter == TextureFilter.Trilinear ? LinearMipLinear : LinearMipNearest;
        var edge = wrap switch { TextureWrap.Repeat => 0x2901, TextureWrap.Mirror => 0x8370, _ => 0x812F };
        // Enlarging never reads mipmaps, so only two filters are possible here.
        Rlgl.TextureParameters((uint)texture, MagFilter, filter == TextureFilter.Point ? Nearest : Linear);
        Rlgl.TextureParameters((uint)texture, MinFilter, far);
        Rlgl.TextureParameters((uint)texture, WrapS, edge);
        Rlgl.TextureParameters((uint)texture, WrapT, edge);
    }

    public void Delete(int texture)
    {
        // Removing the entry first makes a second Delete harmless to an id that the card may have
        // given out again.
        if (kinds.Remove(texture)) Rlgl.UnloadTexture((uint)texture);
    }

    /// <summary>Top row first becomes bottom row first, in memory that is used again.</summary>
    Span<byte> Turn(ReadOnlySpan<byte> pixels, int row, int rows)
    {
        // The buffer may be longer than this picture and is overwritten by the next call, so the
        // result must be used at once. With 3 rows, row 0 goes to place 2, row 1 stays and row 2
        // goes to place 0.
        if (turned.Length < row * rows) turned = new byte[row * rows];
        for (var y = 0; y < rows; y++) pixels.Slice(y * row, row).CopyTo(turned.AsSpan((rows - 1 - y) * row));
        return turned;
    }

    /// <summary>
    /// Must agree with Native: four channels of two bytes make 8, four of one byte make 4.
    /// </summary>
    static int Bytes(PixelFormat f) => f switch { PixelFormat.Grey8 => 1, PixelFormat.RgbaHalf => 8, _ => 4 };

    static Raylib_cs.PixelFormat Native(PixelFormat f) => f switch
    {
        PixelFormat.Grey8 => Raylib_cs.PixelFormat.UncompressedGrayscale,
        PixelFormat.RgbaHalf => Raylib_cs.PixelFormat.UncompressedR16G16B16A16,
        _ => Raylib_cs.PixelFormat.UncompressedR8G8B8A8,
    };
}
