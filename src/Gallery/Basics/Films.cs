/*
 * Paints two short films into the cache folder, queues them on one player and checks that they
 * follow each other. Build sets up the picture, the subtitle label and the player, calls Paint
 * once for each film, then adds the steps that start and watch the playback. Paint draws the
 * frames, adds a subtitle and plucked sound, and writes it all as one bundle. The player is given
 * bare names, so App.ContentFolder points at the cache folder while the files are set and is put
 * back afterwards.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Text;
using Gallery.Interface;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Film;
using Platform.Interface;
using Platform.Text;
using SkiaSharp;

namespace Gallery.Basics;

/// <summary>An opening and a film that repeats, painted here, with sound and subtitles.</summary>
public sealed class Films : InterfaceScene
{
    const int Width = 320, Height = 180, Rate = 24;

    public override string Title => "影片 · pictures with sound";

    protected override void Build()
    {
        base.Build();
        var frame = Picture(Root, "Frame", 150, 30, 980, 640, Skin.Sheet()).Object;
        var screen = Place(frame, "Screen", 90, 60, 800, 450).Object.Add<RawImage>();
        var subtitle = Text(frame, "", 90, 530, 800, 50, 26, TextAlign.MiddleCenter);
        var player = frame.Add<FilmPlayer>();
        (player.Screen, player.SubtitleChannel) = (screen, 0);
        frame.Add<EachFrame>().Show = () => subtitle.Text = player.Subtitle;

        string before = App.ContentFolder, folder = Path.Combine(App.CacheFolder, "gallery");
        Directory.CreateDirectory(folder);
        Paint(Path.Combine(folder, "Opening.film"), 1.5f, "日出东方", new SKColor(0xDB, 0x3A, 0x22), 392, 523.3f);
        Paint(Path.Combine(folder, "River.film"), 2, "江水长流", new SKColor(0x1F, 0xA2, 0x87), 261.6f, 329.6f);
        App.ContentFolder = folder;
        player.SetFile("Opening", FilmQueue.Append);
        player.SetFile("River", FilmQueue.AppendRepeatedly);
        App.ContentFolder = before;

        Do("prepare the films", player.Prepare);
        WaitForOutside("the first picture shows", () => screen.Texture.OrNull() is { Width: Width });
        Do("start them", player.Play);
        Check("the opening comes first", () => player.Subtitle == "日出东方");
        WaitUntil("the river follows", () => player.Subtitle == "江水长流");
        // River lasts 2 seconds, so a position above 1.5 followed by one below 0.5 means that it
        // has started over.
        WaitUntil("and goes on", () => player.Position > 1.5f);
        WaitUntil("from its beginning", () => player.Position < 0.5f && player.IsPlaying);
    }

    static void Paint(string file, float seconds, string subtitle, SKColor color, params ReadOnlySpan<float> notes)
    {
        List<(string, byte[])> content =
        [
            ("rate.txt", Encoding.UTF8.GetBytes($"{Rate}")), ("subtitles0.txt", Encoding.UTF8.GetBytes($"0 {seconds} {subtitle}")),
            ("sound0.wav", Tones.Pluck(seconds / notes.Length, notes)),
        ];
        using SKBitmap bitmap = new(Width, Height);
        using SKCanvas canvas = new(bitmap);
        using SKPaint paint = new() { IsAntialias = true, Color = color };
        // 1.5 seconds at 24 pictures each give 36, so share runs from 0 to 35/36 and never reaches
        // 1.
        var count = (int)(seconds * Rate);
        for (var i = 0; i < count; i++)
        {
            canvas.Clear(new SKColor(0xE6, 0xDD, 0xC9));
            var share = (float)i / count;
            // The disc starts at y 140 on the left edge; at share 0.5 it is at x 160, y 40, the
            // top of its arc.
            canvas.DrawCircle(Width * share, Height - 40 - 100 * MathF.Sin(share * MathF.PI), 24, paint);
            // The remainder takes a dash that reaches x 330 back to -20, which is out of sight
            // because a dash is 18 wide.
            for (var wave = 0; wave < 12; wave++) canvas.DrawRect((wave * 30 + share * 30) % 350 - 20, 150 + wave % 3 * 8, 18, 3, paint);
            content.Add(($"pictures/{i:0000}.jpg", bitmap.Encode(SKEncodedImageFormat.Jpeg, 85).ToArray()));
        }
        BundleWriter.Write(file, content);
    }
}
