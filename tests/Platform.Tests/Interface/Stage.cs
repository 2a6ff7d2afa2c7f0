/*
 * Sets up a window without a screen and a root canvas, and plays the user by feeding input into
 * frames that are stepped by hand. Next queues input, Do queues it and steps one frame, and the
 * pointer and key methods are built from Do. Screen.Window and Screen.Input are static, so a new
 * Stage replaces those of the one before.
 */
using System;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Platform.Tests.Interface;

/// <summary>A canvas on a window of 800 x 600 pixels, one unit a pixel, and a hand that uses it.</summary>
sealed class Stage
{
    /// <summary>
    /// Time passes only by steps of this length, so 60 frames make one second.
    /// </summary>
    const float Frame = 1 / 60f;

    readonly NullWindow window = new();

    public Stage()
    {
        FrameLoop.Reset();
        Screen.Window = window;
        window.Resize(800, 600, false);
        Screen.Input = new InputFrame();
        Root = SceneObject.Create<RectTransform>("Canvas");
        Canvas = Root.Add<Canvas>();
        Root.Add<CanvasHits>();
        // Gives the empty canvas a first frame before a test adds to it.
        Step();
    }

    public SceneObject Root { get; }
    public Canvas Canvas { get; }

    /// <summary>Placed by its lower left corner, in pixels.</summary>
    public T Add<T>(float x, float y, float width, float height, SceneObject? parent = null, string name = "") where T : Component
    {
        var o = SceneObject.Create<RectTransform>(name, (parent ?? Root).Transform);
        ((RectTransform)o.Transform).Place(Vector2.Zero, new Vector2(x, y), new Vector2(width, height));
        return o.Add<T>();
    }

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++) FrameLoop.Step(Frame);
    }

    /// <summary>In the next frame.</summary>
    public void Next(Action<InputFrame> input) => window.Next += input;

    public void Do(Action<InputFrame> input)
    {
        Next(input);
        Step();
    }

    public void Move(float x, float y) => Do(i => i.Mouse = new Vector2(x, y));

    /// <summary>
    /// Two frames: the pointer arrives first and the button goes down in the next.
    /// </summary>
    public void Press(float x, float y)
    {
        Move(x, y);
        Do(static i => i.Set(0, true));
    }

    public void Release() => Do(static i => i.Set(0, false));

    public void Click(float x, float y)
    {
        Press(x, y);
        Release();
    }

    /// <summary>
    /// Down and up take a frame each, so that the press is seen before the release.
    /// </summary>
    public void Tap(Key key)
    {
        Do(i => i.Set(key, true));
        Do(i => i.Set(key, false));
    }

    public void Type(string text) => Do(i => i.Type(text));
}
