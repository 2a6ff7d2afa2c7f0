/*
 * Measures the gallery's painted scenes, and beside them the same models drawn plainly by raylib.
 * Run either draws only the town in its plain finish or lets Compare go through both scenes.
 * Compare calls Draw for each pair of finish and samples, then Once for the bare models. Draw and
 * Once each open a window of their own and return a line of text with times, calls and triangles.
 */
using System;
using System.IO;
using System.Linq;
using System.Numerics;
using Gallery;
using Gallery.Look;
using Looks;
using Platform.Devices;
using Platform.Graphics;
using Platform.Raylib;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Drawing.Benchmarks;

/// <summary>The painted scenes with all their passes.</summary>
static class Painted
{
    const int Frames = 80;
    // A crowd paints its cards in the first of them.
    const int CrowdFrames = 240;

    // With the samples of each pixel.
    static readonly (Finish, int)[] finishes = [(Finish.Plain, 0), (Finish.Normal, 0), (Finish.Fine, 0), (Finish.Fine, 2), (Finish.Fine, 4)];
    static readonly string[] heroes = ["Guardian", "BladeDancer", "Lancer", "Scribe", "Archer"];

    /// <summary>
    /// The number of people counts only for the plain run. The comparison keeps to 200, because its
    /// list of bare models is made for that many.
    /// </summary>
    public static void Run(bool onlyPlain, int people = 200)
    {
        App.ContentFolder = Helpers.Repository.Content;
        App.TargetFrameRate = 0;
        if (onlyPlain)
        {
            // With 240 frames the clock leaves out the first 60, which gives the crowd time to
            // paint its cards.
            Console.WriteLine($"town, Plain  {Draw(() => new Town { People = people }, Finish.Plain, CrowdFrames)}");
            return;
        }
        // A path stands here once for each time it is drawn, which is why the wolf comes twice.
        string[] models = ["Scene/Arena/Terrace", .. heroes.Select(Hero), "Character/Monster/InkWolf/InkWolf", "Character/Monster/InkWolf/InkWolf", "Character/Monster/RockBoar/RockBoar", "Character/Monster/InkDragon/InkDragon", "Character/Soul/SpiritCrane/SpiritCrane"];
        Compare("arena", static () => new Arena(), models);
        Compare("town", static () => new Town { People = 200 }, ["Scene/Town/Houses", "Scene/Town/Garden", .. Enumerable.Range(0, 200).Select(static i => Hero(heroes[i % 5]))]);
    }

    static string Hero(string name) => $"Character/Hero/{name}/{name}";

    static void Compare(string name, Func<GalleryScene> make, string[] models)
    {
        foreach (var (finish, samples) in finishes)
        {
            // Set before Draw, which opens a new window for each entry.
            App.QualitySamples = samples;
            Console.WriteLine($"{name}, {finish,-6} {samples}  {Draw(make, finish)}");
        }
        // The bare models know no finish, so one run for each scene is enough.
        Console.WriteLine($"{name}, bare    {Once(models)}");
    }

    static string Draw(Func<GalleryScene> make, Finish finish, int frames = Frames)
    {
        var clock = new Clock(frames);
        GalleryRun run = null!;
        var calls = 0;
        long triangles = 0;
        // The scene is made only in the start callback, once the window runs; the frame callback
        // relies on run being set by then.
        RaylibWindow.Run(new() { Frames = frames, FixedDelta = 1 / 30f, VerticalSync = false }, () => run = new GalleryRun(make()), window =>
        {
            run.Advance();
            // The finish is set only where it differs, and a scene whose main camera has no
            // InkCamera is left as it is.
            if (Camera.Main?.Object.Get<InkCamera>() is { } ink && ink.Finish != finish) ink.Finish = finish;
            (calls, triangles) = (window.Graphics.Calls, window.Graphics.Triangles);
            clock.Next();
            return true;
        });
        run.Dispose();
        return $"{clock}, {calls} calls, {triangles} triangles";
    }

    // As they were modelled, each triangle once, by the library's own shader.
    static string Once(string[] paths)
    {
        SetTraceLogLevel(TraceLogLevel.None);
        InitWindow(1280, 720, "Bare");
        Model[] models = [.. paths.Distinct().Select(static p => LoadModel(Path.Combine(App.ContentFolder, p + ".glb")))];
        // Turns each path into the index of its loaded model, so that repeated ones share it. The
        // arena's 11 paths need 10 models, and both wolves point to number 6.
        int[] order = [.. paths.Select(p => Array.IndexOf([.. paths.Distinct()], p))];
        var camera = new Camera3D(new(0, 7.1f, 10.4f), new(0, 1.1f, 0), Vector3.UnitY, 42, CameraProjection.Perspective);
        var clock = new Clock(Frames);
        var triangles = 0;
        for (var frame = 0; frame < Frames; frame++)
        {
            // Starts at 0 in each frame, so that the result is one frame's count and not the sum
            // of all.
            triangles = 0;
            BeginDrawing();
            ClearBackground(Raylib_cs.Color.White);
            BeginMode3D(camera);
            for (var i = 0; i < order.Length; i++)
            {
                var isPlace = paths[i].StartsWith("Scene", StringComparison.Ordinal);
                // Scenery stays at the origin, the rest stands on a grid 15 wide and 14 deep:
                // entry 20 comes to (-2, 0, -5).
                DrawModel(models[order[i]], isPlace ? default : new Vector3(i % 15 - 7, 0, i / 15 % 14 - 6), 1, Raylib_cs.Color.White);
                unsafe { triangles += models[order[i]].Meshes[0].TriangleCount; }
            }
            EndMode3D();
            EndDrawing();
            clock.Next();
        }
        CloseWindow();
        return $"{clock}, {order.Length} calls, {triangles} triangles";
    }
}
