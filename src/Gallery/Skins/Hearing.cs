/*
 * Turns each row of the Sound table into a button, a step that clicks it and a check that it was
 * heard, then tests the release of sheets and the volume settings. The tables, the sound system
 * and the settings are loaded before anything reads them. Sound chooses the source a cue plays on,
 * and the button's handler notes the name in heard if that source is playing right after the call.
 * The checks only read what the handlers noted.
 */
using System;
using System.Collections.Generic;
using Controls;
using DataProperty;
using Platform.Core;
using Platform.Interface;
using Platform.Sound;

namespace Gallery.Skins;

/// <summary>All sounds that come with the game, each on a button and played the way the game does it.</summary>
public sealed class Hearing : SheetScene
{
    const int Columns = 8;
    // Some are over before the next step.
    readonly HashSet<string> heard = [];
    /// <summary>
    /// Buttons placed so far, from which the next one gets its column and row.
    /// </summary>
    int count;

    public override string Title => "听 · every sound of the game";

    protected override void Build()
    {
        base.Build();
        ReadTables();
        Launcher.InitAudioMiddleware();
        SettingConfig.InitConfig();
        var window = Put("Control/Window", Root, 30, 15, 1860, 1050);
        Write(window, "Title", "听");
        var actor = window.Add<AudioSource>();
        Slider music = Volume(window, "音乐", 700, SettingConfig.BGMValue, v => SettingConfig.BGMValue = v),
            effects = Volume(window, "音效", 1220, SettingConfig.SEValue, v => SettingConfig.SEValue = v);

        foreach (var row in DataListManager.Inst.GetDataList("Sound")!.AllData.Values) Sound(window, row, actor);
        Do("release all sheets", () => SoundManager.Inst.RemoveCueSheet());
        var isBack = false;
        Do("hear a button again", () =>
        {
            SoundManager.Inst.PlayCue("UI_button");
            isBack = SoundManager.Inst.commonSource!.IsPlaying;
        });
        Check("its sheet is back", () => isBack);

        // Both are taken before the drag, so the checks can compare with them.
        var (before, others) = (music.Value, effects.Value);
        Do("turn the music down", () => Hand.Drag(music.Handle!, new(-60, 0)));
        Check("only the music is quieter", () => Categories.Volume("music") < before && Categories.Volume("sfx") == others);
        // Reading the settings again shows that the slider's value was stored and not merely
        // applied.
        Do("read the settings anew", SettingConfig.InitConfig);
        Check("it stays so", () => Categories.Volume("music") == music.Value);
        Do("turn it up again", () => music.Value = before);
    }

    void Sound(SceneObject window, Data row, AudioSource actor)
    {
        var type = DataListManager.Inst.GetData("CueSheet", row.GetInt("CueSheetID"))!.GetInt("Type");
        // UI_button has an underscore too, yet is played as a common cue, so the sheet's type must
        // be asked as well.
        var (isMusic, isActor) = (row.Name.StartsWith("BGM", StringComparison.Ordinal), type == 6 && row.Name.Contains('_', StringComparison.Ordinal));
        // The tenth button, with count 9, stands in column 1 and row 1: x = 36 + 224 = 260, y =
        // 126 + 73 = 199.
        var button = Put(isMusic ? "Control/ButtonInk" : "Control/Button", window, 36 + count % Columns * 224, 126 + count / Columns * 73, 218, 64);
        count++;
        Write(button, "Text", row.Name);
        button.Part<Label>("Text").FontSize = 19;
        var control = button.Get<Button>()!;
        // Must follow the same order of cases as the handler below, or IsPlaying would be asked of
        // a source that the cue does not use.
        var source = isMusic ? SoundManager.Inst.bgmSource! : isActor ? actor : SoundManager.Inst.commonSource!;
        control.OnClick.Add(() =>
        {
            if (isMusic) SoundManager.Inst.PlayBGM(row.Name);
            else if (isActor) SoundManager.Inst.PlayActorCue(row.Name, actor);
            else SoundManager.Inst.PlayCue(row.Name);
            if (source.IsPlaying) heard.Add(row.Name);
        });
        Do(row.Name, () =>
        {
            // Many sounds share a source; one still running from an earlier step would make this
            // one count as heard.
            source.Stop();
            Hand.Click(control);
        });
        Check(row.Name + " is heard", () => heard.Contains(row.Name));
    }

    static Slider Volume(SceneObject window, string name, float x, float value, Action<float> set)
    {
        Text(window, name, x, 45, 90, 42, 27);
        var slider = Put("Control/Slider", window, x + 90, 45, 330).Get<Slider>()!;
        // Set before the handler is added, so that showing the stored value does not write it
        // back.
        slider.Value = value;
        slider.OnChanged.Add(set);
        return slider;
    }
}
