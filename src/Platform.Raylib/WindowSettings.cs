namespace Platform.Raylib;

public sealed record WindowSettings
{
    public string Title { get; init; } = "";
    public int Width { get; init; } = 1280;
    public int Height { get; init; } = 720;
    public bool FullScreen { get; init; }
    /// <summary>On a dense screen it is larger, and where there is no room for that it fills the screen.</summary>
    public bool FitsScreen { get; init; }
    public bool VerticalSync { get; init; } = true;
    /// <summary>Samples for each pixel of the window: 0 or 4.</summary>
    public int Samples { get; init; }
    /// <summary>Leaves after so many frames; 0 goes on until the window is closed.</summary>
    public int Frames { get; init; }
    /// <summary>Real time, or a fixed number of seconds for each frame.</summary>
    public float? FixedDelta { get; init; }
    /// <summary>The last picture goes there as PNG.</summary>
    public string? Screenshot { get; init; }
}
