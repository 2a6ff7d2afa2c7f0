using System;

namespace Platform.Graphics;

/// <summary>The device that textures, shaders and meshes live on. Set it before the first of them is made.</summary>
public static class Gpu
{
    static IGraphicsDevice device = new NullGraphics();
    static Painter? painter;

    /// <summary>What was made on the old device is of no use any more.</summary>
    internal static event Action? Replaced;

    public static IGraphicsDevice Device
    {
        get => device;
        set
        {
            device = value;
            painter = null;
            Texture.ForgetBuiltIn();
            Replaced?.Invoke();
        }
    }

    public static Painter Painter => painter ??= new Painter(device);
}
