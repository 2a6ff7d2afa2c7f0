using System;
using System.Diagnostics;
using System.IO;
using Gallery;
using Looks;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using Platform.Raylib;
using Platform.Text;
using Runner;
using Today;

Options options;
try
{
    options = Options.Parse(args);
}
catch (FormatException e)
{
    Console.Error.WriteLine(e.Message);
    return 2;
}

switch (options.Mode)
{
    case "help":
        Console.WriteLine(Options.Help);
        return 0;
    case "":
        return Show(options, () => _ = new Fight(), () => !Screen.Input.WentDown(Key.Escape));
    case "gallery":
        return ShowGallery(options, options.Name);
    case "battle":
        return BattleRunner.Run(options);
    case "soak":
        return Soak.Run(options);
    default:
        Console.Error.WriteLine($"There is no {options.Mode}. --help lists what there is.");
        return 2;
}

static int ShowGallery(Options options, string? scene)
{
    if (scene != null && GalleryScenes.Make(scene) == null)
    {
        Console.Error.WriteLine($"There is no scene {scene}. ./play gallery shows them all.");
        return 2;
    }
    GalleryApp? gallery = null;
    return Show(options, () => gallery = new GalleryApp(scene), () => gallery!.Advance());
}

static int Show(Options options, Action start, Func<bool> frame)
{
    var watch = new Stopwatch();
    var isEmpty = false;
    App.QualitySamples = 4;
    var settings = new WindowSettings { Title = "墨", Width = options.Width, Height = options.Height, FullScreen = options.FullScreen };
    var fonts = Path.Combine(App.ContentFolder, "Fonts");
    Font.Default = new("game", Path.Combine(fonts, "Kai.ttf"), Path.Combine(fonts, "Serif.otf"));
    RaylibWindow.Run(settings, start, window =>
    {
        watch.Start();
        var goesOn = frame() && !(watch.Elapsed.TotalSeconds >= options.Seconds);
        if (!goesOn && options.Screenshot != null)
        {
            if (Objects.FindComponents<SteadyHand>().Exists(hand => !hand.PaintsInFull())) return true;
            window.SaveScreenshot(options.Screenshot);
            isEmpty = IsEmpty(window);
        }
        return goesOn;
    });
    if (isEmpty) Console.Error.WriteLine("The last picture was empty.");
    return isEmpty ? 1 : 0;
}

static bool IsEmpty(IWindow window)
{
    var pixels = new byte[window.Width * window.Height * 4];
    Gpu.Device.ReadPixels(new(0, 0, window.Width, window.Height), pixels);
    // Every pixel equals the one before it.
    return pixels.AsSpan(4).SequenceEqual(pixels.AsSpan(0, pixels.Length - 4));
}
