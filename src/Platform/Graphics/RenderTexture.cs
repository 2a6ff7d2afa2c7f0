using System;

namespace Platform.Graphics;

/// <summary>A picture that cameras and passes draw into.</summary>
public sealed class RenderTexture : Texture
{
    readonly int target;

    public RenderTexture(string name, int width, int height, bool depth = true, int samples = 1, PixelFormat format = PixelFormat.Rgba32)
        : base(name, width, height, 0)
    {
        target = Device.CreateTarget(width, height, format, depth, samples, out var texture);
        Handle = texture;
        // Where samples mix with a clear background.
        IsPremultiplied = true;
        HasDepth = depth;
        Samples = samples;
        Format = format;
        Sample();
    }

    public bool HasDepth { get; }
    public int Samples { get; }
    public PixelFormat Format { get; }
    /// <summary>Nothing shines through: its alpha channel holds something else.</summary>
    public bool IsSolid { get; set; }

    internal int Target => target;

    public override void Read(PixelRect area, Span<byte> rgba)
    {
        if (Samples > 1) Device.Resolve(target);
        base.Read(area, rgba);
    }

    protected internal override void Release() => Device.DeleteTarget(target);
}
