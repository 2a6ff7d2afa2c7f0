using Platform.World;

namespace Platform.Graphics;

/// <summary>The device that textures, shaders and meshes live on. Set it before the first of them is made.</summary>
public static class Gpu
{
    static IGraphicsDevice device = new NullGraphics();
    static Painter? painter;

    public static IGraphicsDevice Device
    {
        get => device;
        set
        {
            device = value;
            painter = null;
            Texture.ForgetBuiltIn();
            PlainFigure.Forget();
        }
    }

    public static Painter Painter => painter ??= new Painter(device);
}
