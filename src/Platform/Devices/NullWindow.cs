/*
 * Stands in for a real window by keeping plain values and feeding each frame's input from one
 * action that is used up by the read.
 */
using System;

namespace Platform.Devices;

/// <summary>For tests and for running without a window.</summary>
public sealed class NullWindow : IWindow
{
    public int Width { get; private set; } = 1280;
    public int Height { get; private set; } = 720;
    public bool HasFocus { get; set; } = true;
    public bool IsFullScreen { get; private set; }
    public float PictureTime { get; set; }
    public bool CloseRequested { get; set; }
    public string Clipboard { get; set; } = "";
    public bool IsKeptAwake { get; private set; }
    public string Title { get; set; } = "";
    /// <summary>What the player does in the next frame.</summary>
    public Action<InputFrame>? Next { get; set; }

    public void Resize(int width, int height, bool fullScreen) => (Width, Height, IsFullScreen) = (width, height, fullScreen);
    public void SetVerticalSync(bool on) { }
    public void KeepAwake() => IsKeptAwake = true;

    public void Read(InputFrame input)
    {
        // Must come before the action: it clears typed text, touches and wheel, and would wipe
        // what the action had put in.
        input.Begin();
        // Cleared before it runs, so that the action can set its own successor for the following
        // frame.
        var now = Next;
        Next = null;
        now?.Invoke(input);
    }
}
