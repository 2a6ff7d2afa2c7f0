using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Gallery;

/// <summary>Stands before the window and plays: one movement a frame. At rest it lets the player's own input through.</summary>
public sealed class Hand(IWindow window) : IWindow
{
    readonly Queue<Action<InputFrame>> movements = new();
    // Held from one movement to the next, whatever the real devices say meanwhile.
    Vector2? mouse;
    Vector2 player;
    bool pressed;
    Key key;

    public bool IsBusy => movements.Count > 0;
    /// <summary>The player's own Escape, not one of a step.</summary>
    internal bool IsToldToStop { get; private set; }
    public int Width => window.Width;
    public int Height => window.Height;
    public bool HasFocus => IsBusy || window.HasFocus;
    public bool IsFullScreen => window.IsFullScreen;
    public float PictureTime => window.PictureTime;
    public bool CloseRequested => window.CloseRequested;
    public string Title { get => window.Title; set => window.Title = value; }
    public string Clipboard { get => window.Clipboard; set => window.Clipboard = value; }
    /// <summary>The one it stands before.</summary>
    public IWindow Window => window;

    public void Click(Component target) => Click(CenterOf(target));

    public void Click(Vector2 pixel)
    {
        Move(pixel);
        Next(_ => pressed = true);
        Next(_ => pressed = false);
    }

    /// <summary>From the middle of the target, by so many pixels.</summary>
    public void Drag(Component target, Vector2 by, int frames = 10)
    {
        var from = CenterOf(target);
        Move(from);
        Next(_ => pressed = true);
        for (var f = 1; f <= frames; f++) Move(from + by * f / frames);
        // A moment of rest, or the content would fly on.
        for (var f = 0; f < 12; f++) Move(from + by);
        Next(_ => pressed = false);
    }

    public void Wheel(Component target, float steps) => Wheel(CenterOf(target), steps);

    public void Wheel(Vector2 pixel, float steps)
    {
        Move(pixel);
        Next(i => i.Wheel = new Vector2(0, steps));
    }

    /// <summary>Two fingers side by side, so many pixels apart at first and in the end.</summary>
    public void Pinch(Component target, float from, float to, int frames = 20)
    {
        var middle = CenterOf(target);
        for (var f = 0; f <= frames; f++)
        {
            Vector2 half = new(float.Lerp(from, to, (float)f / frames) / 2, 0);
            Next(i =>
            {
                i.Touch(1, middle - half);
                i.Touch(2, middle + half);
            });
        }
        Next(static _ => { });
    }

    public void Type(string text)
    {
        foreach (var c in text) Next(i => i.Type([c]));
    }

    public void Tap(Key tapped)
    {
        Next(_ => key = tapped);
        Next(i =>
        {
            key = Key.None;
            i.Set(tapped, false);
        });
    }

    /// <summary>All at once, for so many frames.</summary>
    public void Hold(int frames, params Key[] keys)
    {
        for (var f = 0; f <= frames; f++)
        {
            var isDown = f < frames;
            Next(i =>
            {
                foreach (var held in keys) i.Set(held, isDown);
            });
        }
    }

    /// <summary>Presses at one place and draws to another, in so many frames; the button stays down as long again.</summary>
    public void Pull(Vector2 from, Vector2 to, int frames)
    {
        Move(from);
        Next(_ => pressed = true);
        for (var f = 1; f <= frames * 2; f++) Move(Vector2.Lerp(from, to, Math.Min(1, f / (float)frames)));
        Next(_ => pressed = false);
    }

    public void Move(Vector2 pixel) => Next(_ => mouse = pixel);

    public static Vector2 CenterOf(Component target)
    {
        var rect = (RectTransform)target.Transform;
        return ScreenPoints.FromWorld(rect.ToWorld(new Vector3(rect.Rect.Center, 0)), Canvas.Above(rect)?.EventCamera);
    }

    public void Resize(int width, int height, bool fullScreen) => window.Resize(width, height, fullScreen);
    public void SetVerticalSync(bool on) => window.SetVerticalSync(on);
    public void KeepAwake() => window.KeepAwake();

    public void Read(InputFrame input)
    {
        window.Read(input);
        IsToldToStop = input.WentDown(Key.Escape);
        var moves = movements.TryDequeue(out var movement);
        if (!moves && input.Mouse != player) mouse = null;
        player = input.Mouse;
        movement?.Invoke(input);
        if (mouse is { } at) input.Mouse = at;
        if (!moves) return;
        input.Set(0, pressed);
        if (key != Key.None) input.Set(key, true);
    }

    internal void Rest()
    {
        movements.Clear();
        (pressed, key, mouse) = (false, Key.None, null);
    }

    void Next(Action<InputFrame> movement) => movements.Enqueue(movement);
}
