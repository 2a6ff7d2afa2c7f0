namespace Platform.Devices;

/// <summary>The window and the input of this frame.</summary>
public static class Screen
{
    public static IWindow Window { get; set; } = new NullWindow();
    public static InputFrame Input { get; set; } = new();
    public static int Width => Window.Width;
    public static int Height => Window.Height;

    /// <summary>The frame loop's first step.</summary>
    internal static void Read() => Window.Read(Input);
}
