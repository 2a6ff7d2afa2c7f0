using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Controls;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using Platform.Sound;

namespace Gallery.Skins;

/// <summary>All sounds that come with the game, each on a button.</summary>
public sealed class Hearing : SheetScene
{
    readonly List<(string Name, Button Button)> buttons = [];
    readonly HashSet<string> heard = [];

    public override string Title => "听 · every sound of the game";

    protected override void Build()
    {
        base.Build();
        var window = Put("Control/Window", Root, 90, 180, 1740, 705);
        Write(window, "Title", "听");
        var source = window.Add<AudioSource>();
        Playback? music = null;
        foreach (var file in Directory.GetFiles(Path.Combine(App.ContentFolder, "Sound"), "*.acb").Order(StringComparer.Ordinal))
        {
            var sheet = Path.GetFileNameWithoutExtension(file);
            Cues.AddSheet(sheet, $"Sound/{sheet}.acb", $"Sound/{sheet}.awb");
            foreach (var line in File.ReadLines(file))
            {
                var name = line[..line.IndexOf(':')];
                var loops = line.EndsWith("loop", StringComparison.Ordinal);
                var button = Put(loops ? "Control/ButtonInk" : "Control/Button", window, 54 + buttons.Count % 6 * 273, 144 + buttons.Count / 6 * 96, 252);
                Write(button, "Text", name);
                button.Part<Label>("Text").FontSize = 25;
                var control = button.Get<Button>()!;
                control.OnClick.Add(() =>
                {
                    if (loops) music?.Stop(1);
                    var sound = source.Play(name);
                    if (loops) music = sound;
                    if (sound.Status == PlaybackStatus.Playing) heard.Add(name);
                });
                buttons.Add((name, control));
            }
        }
        foreach (var (name, button) in buttons) Do(name, () => Hand.Click(button));
        Check("all were heard", () => heard.Count == buttons.Count);
    }
}
