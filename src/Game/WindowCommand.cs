using System;
using System.Diagnostics;
using System.IO;
using System.Threading.Tasks;
using Looks;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;
using Platform.Raylib;
using Platform.Templates;
using Platform.Text;
using Runner;

/// <summary>A command that opens the game's window.</summary>
abstract class WindowCommand : Command
{
    public override (string, string)[] FamilyOptions =>
    [
        ("--size 1280x720", "size of the window"),
        ("--full-screen", ""),
        ("--seconds N", "ends after N seconds"),
        ("--screenshot FILE", "writes the last picture as PNG; an empty one is an error"),
    ];

    /// <param name="start">Runs once the window is there.</param>
    /// <param name="frame">After each picture; false ends the program.</param>
    /// <param name="frameTime">Seconds that each frame lasts for the game; none for real time.</param>
    protected static int Show(Arguments given, Action start, Func<bool> frame, float? frameTime = null) => Show(given, start, _ => frame(), frameTime);

    /// <inheritdoc cref="Show(Arguments, Action, Func{bool}, float?)"/>
    protected static int Show(Arguments given, Action start, Func<RaylibWindow, bool> frame, float? frameTime)
    {
        var (width, height) = Size(given["--size"] ?? "1280x720");
        var seconds = given.Number("--seconds", float.PositiveInfinity);
        var screenshot = given.Target("--screenshot");
        var watch = new Stopwatch();
        var isEmpty = false;
        App.QualitySamples = 4;
        var settings = new WindowSettings
        {
            Title = "墨", Width = width, Height = height, FullScreen = given.Has("--full-screen"), FitsScreen = !given.Has("--size"), FixedDelta = frameTime,
        };
        var ready = Prepare();
        void Begin()
        {
            ready.GetAwaiter().GetResult();
            start();
        }
        RaylibWindow.Run(settings, Begin, window =>
        {
            // Painted places come later; before the first picture it would only take the time of others.
            if (!watch.IsRunning) Grain.Prepare();
            watch.Start();
            var goesOn = frame(window) && !(watch.Elapsed.TotalSeconds >= seconds);
            if (!goesOn && screenshot != null)
            {
                if (Objects.FindComponents<SteadyHand>().Exists(hand => !hand.PaintsInFull())) return true;
                window.SaveScreenshot(screenshot);
                isEmpty = IsEmpty(window);
            }
            return goesOn;
        });
        if (isEmpty) Console.Error.WriteLine("The last picture was empty.");
        return isEmpty ? 1 : 0;
    }

    /// <summary>What the first pictures need of files and types is made while the window opens.</summary>
    static Task Prepare()
    {
        Resources.Prepare("UI/Skin", typeof(Texture));
        var fonts = Path.Combine(App.ContentFolder, "Fonts");
        return Task.WhenAll(Task.Run(ComponentTypes.Prepare),
            Task.Run(() => Font.Default = new("game", Path.Combine(fonts, "Kai.ttf"), Path.Combine(fonts, "Serif.otf"))),
            Task.Run(() => Font.Spare = new("signs", Path.Combine(fonts, "Signs.ttf"))));
    }

    static (int, int) Size(string text) =>
        text.Split('x') is [var width, var height] && int.TryParse(width, out var w) && int.TryParse(height, out var h) && w > 0 && h > 0 ? (w, h)
            : throw new FormatException("--size takes WIDTHxHEIGHT");

    static bool IsEmpty(IWindow window)
    {
        var pixels = new byte[window.Width * window.Height * 4];
        Gpu.Device.ReadPixels(new(0, 0, window.Width, window.Height), pixels);
        // Every pixel equals the one before it.
        return pixels.AsSpan(4).SequenceEqual(pixels.AsSpan(0, pixels.Length - 4));
    }
}
