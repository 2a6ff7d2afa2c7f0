using System;
using Platform.Core;

namespace Platform.Graphics;

public class Texture : EngineObject
{
    static Texture? white;

    readonly IGraphicsDevice device = Gpu.Device;
    TextureFilter filter = TextureFilter.Bilinear;
    TextureWrap wrap;

    /// <param name="pixels">Top row first; empty leaves the picture clear.</param>
    public Texture(string name, int width, int height, ReadOnlySpan<byte> pixels, PixelFormat format = PixelFormat.Rgba32, bool mipmaps = false)
        : this(name, width, height, Gpu.Device.CreateTexture(width, height, format, pixels, mipmaps)) { }

    private protected Texture(string name, int width, int height, int handle)
    {
        Name = name;
        Width = width;
        Height = height;
        Handle = handle;
        Sample();
    }

    /// <summary>One white pixel, for whatever has no picture.</summary>
    public static Texture White => white.OrNull() ?? (white = new Texture("White", 1, 1, [255, 255, 255, 255]));

    public int Width { get; private protected set; }
    public int Height { get; private protected set; }
    /// <summary>The colours are already multiplied by their alpha.</summary>
    public bool IsPremultiplied { get; init; }

    public TextureFilter Filter
    {
        get => filter;
        set
        {
            if (filter == value) return;
            filter = value;
            Sample();
        }
    }

    public TextureWrap Wrap
    {
        get => wrap;
        set
        {
            if (wrap == value) return;
            wrap = value;
            Sample();
        }
    }

    /// <summary>Its number on the device.</summary>
    public int Handle { get; private protected set; }
    private protected IGraphicsDevice Device => device;
    /// <summary>The window it was made for is still open.</summary>
    internal bool IsUsable => ReferenceEquals(device, Gpu.Device);

    /// <param name="pixels">The top row of the area first.</param>
    public void Update(PixelRect area, ReadOnlySpan<byte> pixels)
    {
        if (area.X < 0 || area.Y < 0 || area.X + area.Width > Width || area.Y + area.Height > Height)
            throw new ArgumentOutOfRangeException(nameof(area), $"{area} lies outside {Name}, {Width} x {Height}");
        device.UpdateTexture(Handle, area, pixels);
    }

    /// <summary>Four bytes a pixel, top row first.</summary>
    public virtual void Read(PixelRect area, Span<byte> rgba) => device.ReadTexture(Handle, area, rgba);

    public byte[] ToPng()
    {
        var pixels = new byte[Width * Height * 4];
        Read(new(0, 0, Width, Height), pixels);
        return TextureFile.ToPng(pixels, Width, Height, IsPremultiplied);
    }

    protected internal override void Release() => device.DeleteTexture(Handle);

    void FreeLate()
    {
        if (IsUsable) Release();
    }

    private protected void Sample() => device.SetSampling(Handle, filter, wrap);

    // Assets that nobody holds any more are collected without being destroyed.
    ~Texture()
    {
        if (!IsDestroyed && Handle != 0) FrameLoop.Post(FreeLate);
    }

    internal static void ForgetBuiltIn() => white = null;
}
