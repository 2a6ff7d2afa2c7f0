using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using Looks;
using Platform.Animation;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;
using Platform.Maths;
using Platform.Raylib;
using Portraits;
using SkiaSharp;
using Skin.Sheets;

// Takes the heroes' portraits from their models: dotnet run --project tools/Portraits, on a virtual screen where there is none.
const int Width = 67, Height = 64, Shrinks = 10, Settling = 90;
App.ContentFolder = Path.GetFullPath(args.Length > 0 ? args[0] : "content");
List<Piece> pieces = [];
var frame = 0;
Camera eye = null!;

WindowSettings settings = new() { Title = "Portraits", Width = Width * Shrinks, Height = Height * Shrinks, VerticalSync = false, FixedDelta = 1 / 60f };
RaylibWindow.Run(settings, Seat, window =>
{
    if (++frame < Settling) return true;
    var file = Path.GetTempFileName();
    window.SaveScreenshot(file);
    var picture = SKImage.FromEncodedData(file);
    File.Delete(file);
    pieces.Add(new Piece(Sitter.All[pieces.Count].Name, Width, Height, (canvas, r) =>
        canvas.DrawImage(picture, r, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear))));
    if (pieces.Count == Sitter.All.Length) return false;
    Seat();
    return true;
});
Skin.Sheets.Sheet.Write(App.ContentFolder, "UI/Portraits", pieces);

void Seat()
{
    frame = 0;
    FrameLoop.Reset();
    var sitter = Sitter.All[pieces.Count];
    // High above the mist of the place, on no ground.
    new SceneObject("Place").Add<Landscape>().MistReach = new Vector3(90, 99, 0);
    SceneObject sun = new("Sun");
    sun.Add<Light>();
    sun.Transform.EulerAngles = new Vector3(47, -115.8f, 0);
    var hero = Objects.Copy(Resources.Load<SceneObject>($"Character/Hero/{sitter.Name}/{sitter.Name}")!);
    hero.Transform.EulerAngles = new Vector3(0, -22, 0);
    hero.Get<AnimController>()!.Play("std");
    eye = new SceneObject("Eye").Add<Camera>();
    eye.Transform.Position = new Vector3(0, sitter.Eyes + 0.25f, 2.6f);
    eye.Transform.LookAt(new Vector3(0, sitter.Eyes, 0));
    (eye.FieldOfView, eye.Clear, eye.Background) = (sitter.Lens, ClearMode.Color, Color.Lerp(Color.Parse("EADFC8"), Color.Parse(sitter.Robe), 0.14f));
    eye.Object.Add<InkCamera>();
}
