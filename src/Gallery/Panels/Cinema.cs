/*
 * Plays the opening film in two ways and checks how it begins, is skipped and ends. The first half
 * drives VideoPlayerManager over the whole screen, with begun and ended counting its callbacks;
 * the second opens the film panel and follows subtitle, language and sound track. The counters run
 * on through the whole scene, so each check depends on the plays before it.
 */
using Platform.Core;
using Platform.Devices;
using Platform.Film;
using Platform.Interface;

namespace Gallery.Panels;

/// <summary>The same film over everything, then in a panel with its subtitles and sounds.</summary>
public sealed class Cinema : PanelScene
{
    const string FilmName = "Opening", PanelName = "Panel_Film";

    int begun, ended;

    public override string Title => "影院 · films over all and in a panel";

    protected override void Build()
    {
        base.Build();
        Launcher.InitAudioMiddleware();
        SettingConfig.InitConfig();
        LocalizationUtil.SetLocalizationType(LocalizationType.CN);
        var sounds = SoundManager.Inst;
        var manager = Copy("Video/VideoPlayerManager").Get<VideoPlayerManager>()!;
        // The end of the first play starts the second from within the callback, so the manager has
        // to bear being called again there.
        Do("play the opening twice", () => manager.PlayeVideo(FilmName, 1, () => begun++, () =>
        {
            ended++;
            manager.PlayeVideo(FilmName, 1, () => begun++, () => ended++);
        }));
        WaitForOutside("it has begun", () => begun == 1);
        Check("music goes with it", () => sounds.bgmSource!.IsPlaying);
        Do("press Escape too early", () => Hand.Tap(Key.Escape));
        // Escape before the skip button shows must neither stop the film nor bring up the quit
        // panel.
        Check("it goes on", () => manager.VP!.IsPlaying && !IsOpen(UIPanelName.PANEL_QUIT));
        WaitUntil("it may be skipped", () => manager.passObj!.ActiveSelf);
        Do("skip it", () => Hand.Click(manager.TextureBtn!));
        // One end and two beginnings prove that the skip ran the end callback and that its new
        // play took hold.
        WaitForOutside("the next one has begun", () => ended == 1 && begun == 2);
        WaitUntil("that may be skipped as well", () => manager.passObj!.ActiveSelf);
        Do("press Escape", () => Hand.Tap(Key.Escape));
        Check("it is over", () => ended == 2 && !manager.VideoUI!.ActiveSelf && !sounds.bgmSource!.IsPlaying);

        Do("play it again", () => manager.PlayeVideo(FilmName, 1, () => begun++, null));
        WaitForOutside("it plays", () => begun == 3);
        // Held apart from the manager, so it can still be asked about once the manager is
        // destroyed.
        var overlay = manager.VideoUI;
        Do("leave its scene", () => Objects.Destroy(manager.Object));
        WaitUntil("nothing is left of it", () => !overlay && !sounds.bgmSource!.IsPlaying);

        Do("open it in a panel", () => Open(PanelName, 1));
        WaitUntil("it speaks", () => Subtitle == "山高水远，墨色初开");
        Do("change the language", () => Click("Language"));
        // True when the first character is a capital Latin letter; an empty subtitle doesn't
        // match.
        WaitUntil("it speaks English", () => Subtitle is [>= 'A' and <= 'Z', ..]);
        Do("take the other sound", () => Click("Sound"));
        Check("it plays", () => Panel(PanelName)!.Object.GetInChildren<FilmPlayer>()!.AudioTrack == 1);
        WaitUntil("its end closes the panel", () => !IsOpen(PanelName), 10);
    }

    static string Subtitle => Panel(PanelName)!.Transform.Find("Text_subtitle")!.Object.Get<Label>()!.Text;
    void Click(string button) => Hand.Click(UI.GetButtonElement(Panel(PanelName)!.Transform)[button]);
}
