namespace Platform.Devices;

public interface IWindow
{
    /// <summary>In pixels of the picture, not of the desktop.</summary>
    int Width { get; }
    int Height { get; }
    bool HasFocus { get; }
    bool IsFullScreen { get; }
    bool CloseRequested { get; }
    string Clipboard { get; set; }
    string Title { get; set; }

    /// <summary>Seconds that the last picture took, without the wait for its turn; 0 while nobody knows.</summary>
    float PictureTime { get; }

    /// <summary>The size of the picture; the window stretches it and keeps its own shape.</summary>
    void Resize(int width, int height, bool fullScreen);
    void SetVerticalSync(bool on);
    /// <summary>From now on the screen stays on, even if nobody touches anything.</summary>
    void KeepAwake();
    /// <summary>Takes over what happened since the last call.</summary>
    void Read(InputFrame input);
}
