namespace Platform.Devices;

public interface IWindow
{
    /// <summary>In pixels of the picture, not of the desktop.</summary>
    int Width { get; }
    int Height { get; }
    bool HasFocus { get; }
    bool CloseRequested { get; }
    string Clipboard { get; set; }

    void SetTitle(string title);
    /// <summary>The size of the picture; the window stretches it and keeps its own shape.</summary>
    void Resize(int width, int height, bool fullScreen);
    void SetVerticalSync(bool on);
    /// <summary>Takes over what happened since the last call.</summary>
    void Read(InputFrame input);
}
