/*
 * Builds the picture sheets of the story and its ending, and the stroke of the loading screen.
 * TakeShots first runs the gallery in a window and keeps one screenshot for each look. Mount then
 * paints these and the pictures of Painted side by side, and writes an image with a text that says
 * where each lies. The shots must be taken before any Mount, because the actions from Shot read
 * them while painting.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text;
using Gallery;
using Gallery.Look;
using Platform.Devices;
using Platform.Raylib;
using SkiaSharp;
using Story;

// Makes the pictures of the comic strip anew, which needs a screen: dotnet run --project tools/Story
const int columns = 2, shrinks = 2, quality = 86;

App.ContentFolder = Path.GetFullPath(args.Length > 0 ? args[0] : "content");
// Data and cache of the gallery go to a temporary folder together with the screenshots, and the
// last line deletes it.
var folder = App.DataFolder = App.CacheFolder = Directory.CreateTempSubdirectory("story").FullName;
var shots = TakeShots();
var kai = Path.Combine(App.ContentFolder, "Fonts/Kai.ttf");
// Six pictures in two columns give three rows, 1720 x 1680. Shots 0 to 2 are used here and 3 in
// the ending, so the order of the looks in Tale matters.
Mount("UI/Entry/Story", ("Stroke", Painted.Stroke), ("Mountains", Shot(0)), ("Dragon", Shot(1)), ("Sign", canvas => Painted.Sign(canvas, kai)), ("Ferry", Shot(2)), ("Name", Painted.Name));
Mount("UI/Entry/Ending", ("Sign", canvas => Painted.Sign(canvas, kai, true)), ("People", Shot(3)));
using SKBitmap opening = new(new SKImageInfo(1440, 330, SKColorType.Rgba8888, SKAlphaType.Premul));
using SKCanvas stroke = new(opening);
Painted.Opening(stroke);
Save(opening, "ABLoading/Stroke");
Directory.Delete(folder, true);

// Rows come from a whole division, so the number of pictures has to be a multiple of columns.
static void Mount(string path, params (string Name, Action<SKCanvas> Paint)[] pictures)
{
    using SKBitmap sheet = new(new SKImageInfo(Painted.Width * columns, Painted.Height * (pictures.Length / columns), SKColorType.Rgba8888, SKAlphaType.Opaque));
    using SKCanvas canvas = new(sheet);
    StringBuilder text = new($"texture: {path}\n");
    for (var i = 0; i < pictures.Length; i++)
    {
        // Picture 3 lies at 860, 560. In a sheet 1680 high its lower edge is 1680 - 560 - 560 =
        // 560 from the bottom, which is the number written to the text.
        int x = i % columns * Painted.Width, y = i / columns * Painted.Height;
        canvas.Save();
        canvas.Translate(x, y);
        // Keeps strokes that leave their picture, such as the posts of the sign, out of the
        // neighbours.
        canvas.ClipRect(new(0, 0, Painted.Width, Painted.Height));
        pictures[i].Paint(canvas);
        Painted.Mount(canvas);
        canvas.Restore();
        // Sprites count from the lower edge.
        text.Append(CultureInfo.InvariantCulture, $"{pictures[i].Name}: {x} {sheet.Height - y - Painted.Height} {Painted.Width} {Painted.Height}\n");
    }
    Save(sheet, path);
    File.WriteAllText(Path.Combine(App.ContentFolder, path + ".sheet"), text.ToString());
}

static void Save(SKBitmap picture, string path)
{
    using var pixels = picture.PeekPixels();
    using var data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, quality))!;
    File.WriteAllBytes(Path.Combine(App.ContentFolder, path + ".webp"), data.ToArray());
    Console.WriteLine($"{path}: {picture.Width} x {picture.Height}, {data.Size / 1024} KB");
}

Action<SKCanvas> Shot(int number) => canvas =>
    canvas.DrawImage(SKImage.FromBitmap(shots[number]), new SKRect(0, 0, Painted.Width, Painted.Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));

// Larger than the pictures, so that their edges are smooth. Each is taken in the middle of its look.
List<SKBitmap> TakeShots()
{
    // A look lasts 8 frames, since each frame advances the time by an eighth of Tale.Shot, however
    // long it really takes.
    const int each = 8;
    var file = Path.Combine(folder, "shot.png");
    List<SKBitmap> taken = [];
    GalleryRun? run = null;
    var frame = 0;
    RaylibWindow.Run(new() { Width = Painted.Width * shrinks, Height = Painted.Height * shrinks, FixedDelta = Tale.Shot / each, VerticalSync = false },
        () => run = new GalleryRun(new Tale()),
        window =>
        {
            // Lets frames 4, 12, 20 and so on through, counted from 0: the middle of each look.
            // The same file is overwritten every time, so it is decoded at once.
            if (frame++ % each != each / 2) return true;
            window.SaveScreenshot(file);
            taken.Add(SKBitmap.Decode(file));
            return taken.Count < Tale.Shots;
        });
    run?.Dispose();
    return taken;
}
