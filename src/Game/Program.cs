using System;
using System.Globalization;
using Gallery;
using Platform.Raylib;

// game gallery [scene] [--seconds n] [--screenshot file]
string? Option(string name) => Array.IndexOf(args, name) is >= 0 and var i && i + 1 < args.Length ? args[i + 1] : null;

int gallery = Array.IndexOf(args, "gallery");
if (gallery < 0)
{
    Console.WriteLine("Nothing to play yet but the gallery: ./play gallery [scene]");
    return 0;
}

string? scene = gallery + 1 < args.Length && !args[gallery + 1].StartsWith('-') ? args[gallery + 1] : null;
double seconds = double.Parse(Option("--seconds") ?? "0", CultureInfo.InvariantCulture);
WindowSettings settings = new() { Title = "Gallery", Frames = (int)(seconds * 60), FixedDelta = seconds > 0 ? 1 / 60f : null, Screenshot = Option("--screenshot") };
GalleryApp? app = null;
RaylibWindow.Run(settings, () => app = new GalleryApp(scene), _ => app!.Advance());
return 0;
