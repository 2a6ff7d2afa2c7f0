/*
 * Plays a short chime and a looping melody, each in its own volume category, and shows their
 * progress as bars. LoadCues has to come before the buttons can play anything, since it writes the
 * cue sheet and the waves and registers both under the name Tones. The buttons keep the latest
 * Playback of each cue in locals, which the EachFrame callback and the checks read. Volume ties a
 * slider to a category.
 */
using System.IO;
using Gallery.Interface;
using Looks;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;
using Platform.Sound;

namespace Gallery.Basics;

/// <summary>Cues of two categories with a volume for each. Without a sound card the bars move all the same.</summary>
public sealed class Sounds : InterfaceScene
{
    public override string Title => "声音 · cues, categories, fades";

    protected override void Build()
    {
        base.Build();
        var panel = Picture(Root, "Panel", 290, 140, 700, 440, Skin.Sheet()).Object;
        var source = panel.Add<AudioSource>();
        LoadCues();
        Playback? drum = null, melody = null;
        Button strike = Button(panel, "击磬", 60, 60), play = Button(panel, "奏乐", 60, 130), fade = Button(panel, "渐弱", 200, 130);
        strike.OnClick.Add(() => drum = source.Play("chime"));
        play.OnClick.Add(() => melody = source.Play("melody"));
        fade.OnClick.Add(() => melody?.Stop(1));
        Image[] bars = [Picture(panel, "Chime", 350, 75, 0, 10, color: Palette.Vermilion), Picture(panel, "Melody", 350, 145, 0, 10, color: Palette.Jade)];
        panel.Add<EachFrame>().Show = () =>
        {
            // The chime lasts 1 second, so its bar grows to about 300; before the first strike and
            // after the end it is empty.
            bars[0].RectTransform.Size = new(drum is { Status: PlaybackStatus.Playing } ? drum.Position * 300 : 0, 10);
            // Eight notes of half a second make 4 seconds, and the remainder by 2 lets the bar
            // fill twice in each round.
            bars[1].RectTransform.Size = new(melody is { Status: PlaybackStatus.Playing } ? melody.Position % 2 * 150 : 0, 10);
        };
        Slider effects = Volume(panel, "音效", "sfx", 260), music = Volume(panel, "音乐", "music", 330);

        Do("strike the chime", () => Hand.Click(strike));
        Check("it sounds", () => drum is { Status: PlaybackStatus.Playing });
        Do("begin the music", () => Hand.Click(play));
        // The chime does not loop and so ends by itself, while the melody has to be stopped.
        WaitUntil("the chime dies away", () => drum is { Status: PlaybackStatus.Removed });
        // The track is 400 wide, so 200 to the left takes the music from 1 to about 0.5, below the
        // 0.6 of the check.
        Do("turn the music down", () => Hand.Drag(music.Handle!, new(-200, 0)));
        Check("only the music is quieter", () => Categories.Volume("music") < 0.6f && Categories.Volume("sfx") == effects.Value);
        Do("fade it out", () => Hand.Click(fade));
        WaitUntil("it has ended", () => melody is { Status: PlaybackStatus.Removed });
        Do("strike the chime", () => Hand.Click(strike));
    }

    static void LoadCues()
    {
        var folder = Path.Combine(App.CacheFolder, "gallery");
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "Tones.acb"), "chime: chime.wav sfx\nmelody: melody.wav music 0.6 loop\n");
        BundleWriter.Write(Path.Combine(folder, "Tones.awb"),
            [("chime.wav", Tones.Pluck(1, 1046.5f)), ("melody.wav", Tones.Pluck(0.5f, 261.6f, 293.7f, 329.6f, 392, 440, 392, 329.6f, 293.7f))]);
        // The name may still be registered from an earlier visit to this scene, so the old sheet
        // goes first.
        Cues.RemoveSheet("Tones");
        Cues.AddSheet("Tones", Path.Combine(folder, "Tones.acb"), Path.Combine(folder, "Tones.awb"));
    }

    static Slider Volume(SceneObject panel, string name, string category, float y)
    {
        Text(panel, name, 60, y - 10, 80, 40);
        var track = Picture(panel, name, 150, y, 400, 20, Skin.Slip(), Palette.Mist);
        var slider = track.Object.Add<Slider>();
        var knob = Picture(track.Object, "Knob", 0, 0, 28, 28, Skin.Disc(), Palette.Ink);
        knob.RectTransform.Place(new(0.5f), default, new(28));
        (slider.TargetGraphic, slider.Handle, slider.Value) = (knob, knob.RectTransform, 1);
        // Volumes belong to the category and outlive the scene; this brings them in line with a
        // slider that starts at 1.
        Categories.SetVolume(category, 1);
        slider.OnChanged.Add(v => Categories.SetVolume(category, v));
        return slider;
    }
}
