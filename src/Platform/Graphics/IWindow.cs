namespace Platform.Graphics;

public interface IWindow
{
    /// <summary>In pixels of the picture, not of the desktop.</summary>
    int Width { get; }
    int Height { get; }
    bool HasFocus { get; }
    bool CloseRequested { get; }
    string Clipboard { get; set; }

    void SetTitle(string title);
    void Resize(int width, int height, bool fullScreen);
    /// <summary>0: as fast as it goes, or as the monitor does with vertical sync.</summary>
    void SetPace(int framesPerSecond, bool verticalSync);
    /// <summary>Takes over what happened since the last call.</summary>
    void Read(InputFrame input);
}
