/*
 * Photographs models in one window and writes two sheets: portraits as they are, and digger poses
 * cut out of their background. The shots run in a fixed order that the indices below rely on:
 * sitters, the empty white and black grounds, then each pose on white and on black.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Platform.Devices;
using Platform.Maths;
using Platform.Raylib;
using Portraits;
using SkiaSharp;
using Skin.Sheets;

// Takes the heroes' portraits from their models, and the poses of the one who runs in the digging game:
// dotnet run --project tools/Portraits, on a virtual screen where there is none.
const int Width = 67, Height = 64, Shrinks = 10;
App.ContentFolder = Path.GetFullPath(args.Length > 0 ? args[0] : "content");

DiggerPose[] poses = [.. DiggerPose.All];
Color[] grounds = [Color.White, Color.Black];
Shot[] shots = [.. Sitter.All.Select(sitter => sitter.Shot), .. grounds.Select(DiggerPose.Nobody), .. poses.SelectMany(pose => grounds.Select(pose.Before))];
var pictures = Take(shots);

Skin.Sheets.Sheet.Write(App.ContentFolder, "UI/Portraits", [.. Sitter.All.Select((sitter, i) => Print(sitter.Name, pictures[i], Width, Height))]);
// After the sitters, 0 and 1 are the empty grounds and pose i has 2i + 2 and 2i + 3: pose 3 takes
// 8 and 9.
var rest = pictures[Sitter.All.Length..];
Cutout cutout = new(rest[0], rest[1]);
Skin.Sheets.Sheet.Write(App.ContentFolder, "UI/Digger", [.. poses.Select((pose, i) => Print(pose.Name, cutout.Take(rest[i * 2 + 2], rest[i * 2 + 3]), 188, 180))]);

static List<SKBitmap> Take(Shot[] shots)
{
    List<SKBitmap> pictures = [];
    var frame = 0;
    WindowSettings settings = new() { Title = "Portraits", Width = Width * Shrinks, Height = Height * Shrinks, VerticalSync = false, FixedDelta = 1 / 60f };
    RaylibWindow.Run(settings, shots[0].Arrange, window =>
    {
        // A shot with Settling 3 lets two frames pass and is taken in the third.
        if (++frame < shots[pictures.Count].Settling) return true;
        frame = 0;
        var file = Path.GetTempFileName();
        window.SaveScreenshot(file);
        pictures.Add(SKBitmap.Decode(file));
        File.Delete(file);
        // Must come before the next Arrange, which would otherwise read past the last shot.
        if (pictures.Count == shots.Length) return false;
        shots[pictures.Count].Arrange();
        return true;
    });
    return pictures;
}

// The picture is drawn only when the sheet calls the function, so it must not be disposed before.
static Piece Print(string name, SKBitmap picture, float width, float height) => new(name, width, height, (canvas, r) =>
    canvas.DrawImage(SKImage.FromBitmap(picture), r, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
