using System;
using System.IO;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using Platform.Sound;
using Raylib_cs;
using Ray = Raylib_cs.Raylib;

namespace Platform.Raylib;

/// <summary>The native window. The picture can be smaller than it and is then stretched.</summary>
public sealed class RaylibWindow : IWindow
{
    readonly RaylibGraphics graphics;
    readonly InputReader reader = new();
    // Height of the picture that was asked for; 0 takes the window's.
    int wanted;

    RaylibWindow(WindowSettings settings)
    {
        SystemHeap.Keep();
        Ray.SetTraceLogLevel(TraceLogLevel.Warning);
        Ray.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | (settings.VerticalSync ? ConfigFlags.VSyncHint : 0) |
            (settings.Samples > 1 ? ConfigFlags.Msaa4xHint : 0));
        Opening.Open(settings.Width, settings.Height, settings.Title);
        Title = settings.Title;
        Ray.SetExitKey(KeyboardKey.Null);
        if (settings.FullScreen) Ray.ToggleBorderlessWindowed();
        else if (settings.FitsScreen) Fit();
        Gl.Load();
        graphics = new RaylibGraphics();
    }

    public int Width => Math.Max(1, (int)(Size.Width * Scale + .5f));
    public int Height => Math.Max(1, (int)(Size.Height * Scale + .5f));
    public bool HasFocus => Ray.IsWindowFocused();
    public bool IsFullScreen => Ray.IsWindowState(ConfigFlags.BorderlessWindowMode);
    public float PictureTime { get; private set; }
    public bool CloseRequested { get; private set; }
    public string Clipboard { get => Ray.GetClipboardText_() ?? ""; set => Ray.SetClipboardText(value); }
    public string Title
    {
        get;
        set
        {
            field = value;
            Ray.SetWindowTitle(value);
        }
    }

    public RaylibGraphics Graphics => graphics;

    float Scale => wanted == 0 ? 1 : Math.Clamp(wanted / (float)Size.Height, .25f, 1);

    // Some systems give a minimised window no size; the game goes on in the one that it had.
    (int Width, int Height) Size
    {
        get
        {
            if (Ray.GetScreenWidth() > 0 && Ray.GetScreenHeight() > 0) field = (Ray.GetScreenWidth(), Ray.GetScreenHeight());
            return field;
        }
    }

    /// <summary>Opens the window, calls start, then steps the frame loop until the window is closed.</summary>
    /// <param name="frame">After each frame's drawing; returning false ends the run.</param>
    public static void Run(WindowSettings settings, Action start, Func<RaylibWindow, bool>? frame = null)
    {
        var window = new RaylibWindow(settings);
        var windowBefore = Screen.Window;
        var deviceBefore = Gpu.Device;
        Screen.Window = window;
        Gpu.Device = window.graphics;
        Mixer.Device = new RaylibSound(settings.Title);
        try
        {
            start();
            window.Loop(settings, frame);
            App.End();
        }
        finally
        {
            Mixer.Device = null;
            Screen.Window = windowBefore;
            Gpu.Device = deviceBefore;
            window.reader.Dispose();
            Ray.CloseWindow();
        }
    }

    public void Resize(int width, int height, bool fullScreen)
    {
        if (fullScreen != IsFullScreen) Ray.ToggleBorderlessWindowed();
        wanted = height;
    }

    public void SetVerticalSync(bool on)
    {
        if (on) Ray.SetWindowState(ConfigFlags.VSyncHint);
        else Ray.ClearWindowState(ConfigFlags.VSyncHint);
    }

    public void KeepAwake() => ScreenSaver.Stop();

    public void Read(InputFrame input) => reader.Read(input, Scale);

    /// <summary>The present picture as PNG.</summary>
    public void SaveScreenshot(string file)
    {
        int width = Width, height = Height;
        var pixels = new byte[width * height * 4];
        graphics.SetTarget(0, new(0, 0, width, height));
        graphics.ReadPixels(new(0, 0, width, height), pixels);
        for (var i = 3; i < pixels.Length; i += 4) pixels[i] = 255;
        File.WriteAllBytes(file, TextureFile.ToPng(pixels, width, height, false));
    }

    // On a dense screen as large as everything else there; a Mac sees to that by itself. What frames and bars leave of a small
    // screen is known only to the system, which fills that when it maximises a window.
    static void Fit()
    {
        const int Bars = 80;
        int screen = Ray.GetCurrentMonitor(), width = Ray.GetMonitorWidth(screen), height = Ray.GetMonitorHeight(screen);
        if (width <= 0 || height <= 0) return;
        var density = OperatingSystem.IsMacOS() ? 1 : Math.Max(1, Ray.GetWindowScaleDPI().X);
        int ownWidth = (int)(Ray.GetScreenWidth() * density), ownHeight = (int)(Ray.GetScreenHeight() * density);
        var hasRoom = ownWidth <= width && ownHeight + Bars <= height;
        if (hasRoom && density == 1) return;
        Ray.SetWindowSize(Math.Min(ownWidth, width), Math.Min(ownHeight, height));
        var corner = Ray.GetMonitorPosition(screen);
        if (hasRoom) Ray.SetWindowPosition((int)corner.X + (width - ownWidth) / 2, (int)corner.Y + (height - ownHeight) / 2);
        else Ray.MaximizeWindow();
    }

    void Loop(WindowSettings settings, Func<RaylibWindow, bool>? frame)
    {
        var pace = new Pace();
        var memory = new MemoryWatch();
        var paused = false;
        for (var count = 1; !CloseRequested; count++)
        {
            var delta = pace.Next(App.TargetFrameRate);
            memory.Pass(delta);
            graphics.Begin();
            graphics.SetPicture(Width, Height, Size.Width, Size.Height);
            FrameLoop.Step(settings.FixedDelta ?? delta);
            var last = frame?.Invoke(this) == false || count == settings.Frames;
            if (last && settings.Screenshot is { } file) SaveScreenshot(file);
            graphics.Present();
            Ray.SwapScreenBuffer();
            PictureTime = pace.Passed;
            reader.Poll();
            if (Ray.IsWindowMinimized() != paused)
            {
                App.Pause(paused = !paused);
                App.IsDrawn = !paused;
            }
            CloseRequested = last || App.IsQuitting || Ray.WindowShouldClose();
        }
    }
}
