/*
 * Drives the update panel through a list of steps, once for each of two languages, and checks what
 * it shows. Each pass makes a new panel, sends it states as events, feeds it progress, then opens
 * its question for one fault after another and answers it. The steps share the panel and the last
 * answer and read both only when they run. Their order therefore matters: the step that begins a
 * language has to come before any that touches the panel.
 */
using System.Numerics;
using CustomEventSystem;
using Gallery.Interface;
using Platform.Core;
using Platform.Files;
using Platform.Interface;

namespace Gallery.Panels;

/// <summary>All that the panel after the logo can say, in both languages: how far the update is, and what to do when it can't go on.</summary>
public sealed class Updating : InterfaceScene
{
    const int Total = 22 << 20;

    static readonly string[] faults =
    [
        "ChannelCfgValidError", "DownloadChannelError", "DownloadRouteError", "DownloadResXMLError", "DownloadServerListError",
        "DownloadFileError", "DecompressingFileError", "CapacityNotEnough", "InitResDataError", "LoadBundlesError", "StartError", "HomeError", "ServerError",
        "FormerServerError", "StillThereError",
    ];

    Panel_UpdateRes panel = null!;
    /// <summary>
    /// Set by the callbacks handed to the question; empty means that neither has been called since
    /// the last reset.
    /// </summary>
    string answer = "";

    public override string Title => "更新 · the update after the logo, and its questions";

    protected override Vector2 Page => Templates;

    SceneObject Question => panel.Transform.Find("TipsDetailsNode")!.Object;

    protected override void Build()
    {
        base.Build();
        foreach (var language in (LocalizationType[])[LocalizationType.CN, LocalizationType.EN]) Lead(language);
        // The language is static and outlives the panel, so the last step puts it back after the
        // English pass.
        Do("speak Chinese again", static () => Speak(LocalizationType.CN));
    }

    /// <summary>
    /// The language is held twice, as a value and as its name; both change together, or lookups by
    /// one would disagree with the other.
    /// </summary>
    static void Speak(LocalizationType language) => (LocalizationUtil.CurLocalizationType, LocalizationUtil.CurLocalizationTypeString) = (language, language.ToString());

    void Lead(LocalizationType language)
    {
        Do($"begin in {language}", () =>
        {
            // The language is set before the panel is copied, so that whatever the panel reads
            // while it awakens is already in the right one.
            Speak(language);
            // On the second pass the panel of the first language is still there; it goes before
            // its successor comes, so that only one answers the events.
            if (panel) Objects.DestroyNow(panel.Object);
            panel = Objects.Copy(Resources.Load<SceneObject>("ABLoading/Panel_UpdateRes")!, Root.Transform).Get<Panel_UpdateRes>()!;
            EventManager.Dispatch(EventConst.SET_UPDATE_CUR_VERSION, "12");
        });
        foreach (var state in (UpdateResState[])[UpdateResState.WAITING, UpdateResState.CHECKING_RES, UpdateResState.UPDATE_SERVER_LIST, UpdateResState.PRELOAD_RES])
        {
            Do($"{state}", () => EventManager.Dispatch(EventConst.SET_UPDATE_RES_STATE, state));
            Check("it says so", () => Said("Text_TipsText"));
        }
        foreach (var state in (UpdateResState[])[UpdateResState.DOWNLOADING_RES, UpdateResState.DECOMRESSING_RES])
        {
            Do($"{state}", () => EventManager.Dispatch(EventConst.SET_UPDATE_RES_STATE, state));
            for (var part = 1; part <= 4; part++)
            {
                // Quarters of Total are 5.5, 11, 16.5 and 22 times 1 << 20; the shift cuts them to
                // 5, 11, 16 and 22 for decompression. Declared inside the loop, so each lambda
                // keeps its own value.
                var done = Total / 4 * part;
                if (state == UpdateResState.DOWNLOADING_RES) Do("more has come", () => panel.SetProcess(done, Total));
                else Do("more is spread out", () => panel.SetDecompressProcess(done >> 20, Total >> 20));
            }
            Check("it says how much", () => Said("Text_ProcessTipsText") && Said("Text_ProcessText"));
        }
        foreach (var fault in faults)
        {
            Do(fault, () => panel.OpenTipsDetails(fault, () => answer = "again", () => answer = "quit", "192.168.1.7:27180"));
            Check("it asks", () => Question.ActiveSelf && Said("TipsDetailsNode/TipsBg/TipsDetailText"));
            // The middle of the screen belongs to neither button: a tap there must leave the
            // question open and the answer empty.
            Tap("between its buttons", .5f);
            Check("it still asks", () => Question.ActiveSelf && answer == "");
            Answer("Image_Confirm", "again");
        }
        Do("ask once more", () => panel.OpenTipsDetails("CapacityNotEnough", () => answer = "again", () => answer = "quit"));
        Answer("Image_Cancel", "quit");
        Do("and again", () => panel.OpenTipsDetails("StartError", () => answer = "again", () => answer = "quit"));
        // A tap at a tenth of the width, outside the question, is expected to count as quitting.
        Tap("beside it", .1f);
        Hear("quit");
    }

    /// <param name="x">Part of the screen's width.</param>
    void Tap(string where, float x) =>
        Do("tap " + where, () => Hand.Click(new Vector2(Platform.Devices.Screen.Width * x, Platform.Devices.Screen.Height * .5f)));

    void Answer(string button, string expected)
    {
        Do($"answer: {expected}", () => Hand.Click(panel.Transform.Find("TipsDetailsNode/TipsBg/" + button)!.Object.Get<Button>()!));
        Hear(expected);
    }

    void Hear(string expected)
    {
        Check("it heard", () => !Question.ActiveSelf && answer == expected);
        // Without this the next fault's check for an empty answer would fail on the old one.
        Do("forget it", () => answer = "");
    }

    bool Said(string label) => panel.Transform.Find(label)!.Object.Get<Label>()!.Text != "";
}
