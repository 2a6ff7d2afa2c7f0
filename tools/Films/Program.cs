/*
 * Runs the journey in a window at a fixed step, keeps the pictures the film takes, and packs them
 * with two sound tracks and two subtitle texts into bundles. Write comes after the window's run,
 * since it reads the pictures gathered there. The bundles, 640 and 320 wide, go to the Movie
 * folder under the content folder, and the temporary folder is deleted last.
 */
using System;
using System.Collections.Generic;
using System.IO;
using Films;
using Gallery;
using Gallery.Look;
using Platform.Devices;
using Platform.Files;
using Platform.Raylib;
using SkiaSharp;

// Takes the opening film anew, which needs a screen: dotnet run --project tools/Films
const int rate = 12, width = 640, quality = 70;

App.ContentFolder = Path.GetFullPath(args.Length > 0 ? args[0] : "content");
App.DataFolder = App.CacheFolder = Directory.CreateTempSubdirectory("films").FullName;
var shot = Path.Combine(App.CacheFolder, "shot.png");
List<SKBitmap> pictures = [];
GalleryRun? run = null;
// Larger than the film, so that its edges are smooth.
Film film = new(1f / rate, Journey.Length, 1f / rate, (window, _) =>
{
    // The same file is overwritten for each picture, so it is decoded at once.
    window.SaveScreenshot(shot);
    pictures.Add(SKBitmap.Decode(shot));
});
// 1280 by 720, twice the larger film. The callback creates run, which is null until then.
RaylibWindow.Run(new() { Width = width * 2, Height = width * 9 / 8, FixedDelta = film.Step, VerticalSync = false }, () => run = new GalleryRun(new Journey()), film.Advance);
run?.Dispose();

var (wind, music) = (Tracks.Wind(Journey.Length), Tracks.Music(App.ContentFolder, Journey.Length));
Write("Opening.usm", width);
Write("Opening_small.usm", width / 2);
Directory.Delete(App.CacheFolder, true);

void Write(string name, int across)
{
    // The first track is played beside the game's own music.
    List<(string, byte[])> film =
    [
        ("rate.txt", System.Text.Encoding.ASCII.GetBytes($"{rate}")), ("sound0.wav", wind), ("sound1.wav", music),
        ("subtitles0.txt", "0.3 1.9 山高水远，墨色初开\n2.2 3.9 同行的人，都在这里\n4.2 5.8 走吧，去看看天下\n"u8.ToArray()),
        ("subtitles1.txt", "0.3 1.9 Far hills, first ink\n2.2 3.9 Those who travel with you are here\n4.2 5.8 Come, let us see the world\n"u8.ToArray()),
    ];
    for (var i = 0; i < pictures.Count; i++)
    {
        using var small = pictures[i].Resize(new SKImageInfo(across, across * 9 / 16), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        // Padding to three digits makes the names sort in film order: 7 becomes 007.
        film.Add(($"pictures/{i:000}.webp", small.Encode(SKEncodedImageFormat.Webp, quality).ToArray()));
    }
    var folder = Directory.CreateDirectory(Path.Combine(App.ContentFolder, "Movie")).FullName;
    var file = Path.Combine(folder, name);
    BundleWriter.Write(file, film);
    Console.WriteLine($"{name}: {pictures.Count} pictures, {new FileInfo(file).Length / 1024} KB");
}
