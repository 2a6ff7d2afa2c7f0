/*
 * Plays through the digging game, the settings and the "about me" panel, with scripts and copied
 * pictures in the server's place. Build gives the player an identity and two maps, then calls Dig,
 * Set and Tell, each of which opens its panel and closes it again before the next. Uid 7 ties the
 * script, the photo message and the picture folders together. Values that a later step compares
 * with are kept in locals which the lambdas share.
 */
using System.IO;
using System.Linq;
using System.Numerics;
using Controls;
using DataProperty;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Gallery.Panels;

/// <summary>The screens of digging, settings and "about me", without a server.</summary>
public sealed class Leisure : PanelScene
{
    const string Digging = "Panel_Digging", Settings = "Panel_Settings", AboutMe = "Panel_AboutMe", Picture = "Panel_Picture";

    public override string Title => "闲事 · digging, settings, about me";

    protected override void Build()
    {
        base.Build();
        Do("be somebody with two maps", () => Run("""
            local Me = require 'Game.Me'
            Me.info = { Uid = 7, Name = '墨客', Level = 12, HeroId = 1005 }
            Me.things[22] = { Id = 22, PileNum = 2 }
            """));
        Dig();
        Set();
        Tell();
    }

    void Set()
    {
        Do("open the settings", () =>
        {
            // Sets a known language first, since the steps below switch to English and back and
            // compare the title's words.
            LocalizationUtil.SetLocalizationType(LocalizationType.CN);
            Open(Settings);
        });
        WaitUntil("they are there", () => IsThere(Settings));
        // Read outside the steps, as the state to compare with and, for the volume, to return to.
        var (music, loud) = (SettingConfig.BGMOn, SettingConfig.SEValue);
        Do("turn the sounds up", () => Part<Slider>(Settings, "EffectsVolume").Value = 0.9f);
        Do("switch the music", () => Hand.Click(Part<Toggle>(Settings, "Music")));
        Check("it is off, and will be", () => SettingConfig.BGMOn != music);
        Do("switch it again", () => Hand.Click(Part<Toggle>(Settings, "Music")));
        // Dragging the handle to the left tests the slider by hand, where the step before set its
        // value directly; the check compares with that 0.9.
        Do("turn the sounds down", () => Hand.Drag(Part<Slider>(Settings, "EffectsVolume").Handle!, new(-60, 0)));
        Check("they are quieter", () => SettingConfig.SEValue < 0.9f);
        // The music was switched twice and is back by itself; only the volume has to be restored.
        Do("leave them as they were", () => Part<Slider>(Settings, "EffectsVolume").Value = loud);
        Do("speak English", () => Hand.Click(Part<Toggle>(Settings, "Tongue/1")));
        WaitUntil("the words have changed", () => Part<Label>(Settings, "Title").Text == "Settings");
        Do("speak Chinese", () => Hand.Click(Part<Toggle>(Settings, "Tongue/0")));
        WaitUntil("they have changed back", () => Part<Label>(Settings, "Title").Text == "设置");
        Do("Enter closes them", () => Hand.Tap(Key.Enter));
        WaitUntil("they are closed", () => !Panel(Settings)!.Object.ActiveSelf);
    }

    void Tell()
    {
        Do("open \"about me\"", () =>
        {
            Open(AboutMe);
            // The list of names becomes a Lua table, such as { 'Reeds', 'Bamboo', 'Gorge', 'Night'
            // }. The files are copied while this text is built, so they exist before the panel
            // hears of them.
            Run($"require 'Game.News'.Tell('MSG_ZGC_PHOTO_LIST', {{ ownerUid = 7, photoList = {{ '{string.Join("', '", MakePictures())}' }} }})");
        });
        WaitUntil("it is there", () => IsThere(AboutMe));
        // Pictures are loaded apart from the steps, so a cell counts only once its texture is set.
        WaitForOutside("the pictures are there", () => Panel(AboutMe)!.Transform.Find("Window/Pictures/Cells")!.Object.AllInChildren<RawImage>().All(one => one.Texture != null));
        Do("touch one", () => Hand.Click(Panel(AboutMe)!.Transform.Find("Window/Pictures/Cells")!.Child(1)));
        WaitUntil("it is large", () => IsThere(Picture));
        Do("put it back", () => Hand.Tap(Key.Enter));
        WaitUntil("it is gone", () => !Panel(Picture)!.Object.ActiveSelf);
    }

    // Where those of earlier visits are kept.
    static string[] MakePictures()
    {
        string[] names = ["Reeds", "Bamboo", "Gorge", "Night"];
        foreach (var kind in (string[])["Album", "AlbumBig"])
        {
            // The "7" has to equal the Uid given in Build and the ownerUid in the message, or the
            // panel would look in another folder.
            var folder = Directory.CreateDirectory(PhotoPickManager.Folder(kind, "7")).FullName;
            // Stored under the bare name, so Reeds.webp becomes Reeds, as the message lists it.
            // Overwriting lets the scene run again.
            foreach (var name in names) File.Copy(Path.Combine(App.ContentFolder, "UI/Widget/ShovelGame", name + ".webp"), Path.Combine(folder, name), true);
        }
        return names;
    }

    /// <summary>
    /// A scale of 1 means that the panel has finished popping in; clicks before that could miss.
    /// </summary>
    static bool IsThere(string name) => Panel(name) is { } panel && panel.Object.ActiveSelf && panel.Transform.LocalScale.X == 1;
    static T Part<T>(string panel, string path) where T : Component => Panel(panel)!.Object.Part<T>("Window/" + path);

    void Dig()
    {
        Do("open the digging game", () => Open(Digging));
        WaitUntil("it is there", () => IsThere(Digging));
        TakeIn();
        Do("Enter begins", () => Hand.Tap(Key.Enter));
        WaitUntil("he runs", () => Game.Get<SGDungeonController>()!.curGameState == SGDungeonController.GameState.START);
        Do("press anywhere", () => Hand.Click(new Vector2(Hand.Width / 2, Hand.Height / 2)));
        // The runner's height above -100 is taken as the sign that he has left the ground.
        WaitUntil("he jumps", () => Runner.LocalPosition.Y > -100);
        Do("Escape pauses", () => Hand.Tap(Key.Escape));
        // Filled by a step of its own, because the height is known only while the game runs.
        var high = Vector3.Zero;
        Do("look where he is", () => high = Runner.LocalPosition);
        // An empty step lets time pass between the look and the check, so a game that isn't paused
        // would show a difference.
        Do("wait a moment", () => { });
        Check("he is still there", () => Runner.LocalPosition == high && IsOpen(Digging));
        Do("go on", () => Hand.Tap(Key.Enter));
        // Nobody jumps for him any more, so he runs into something until no life is left; this
        // gets a longer limit.
        WaitUntil("he falls", () => Runner.Object.Get<SGPlayerController>()!.GetCurHp() == 0, 30);
        WaitUntil("he can be helped up", () => Buttons["Cancel"].Object.ActiveInHierarchy);
        TakeIn();
        Do("help him up", () => Hand.Tap(Key.Enter));
        // Help brings him back with 3 lives.
        WaitUntil("he runs again", () => Runner.Object.Get<SGPlayerController>()!.GetCurHp() == 3);
        var since = 0f;
        Do("stop him", () =>
        {
            Hand.Tap(Key.Escape);
            // Taken in the same step as the key, so that the wait further down measures from this
            // very Escape.
            since = Time.RealNow;
        });
        WaitUntil("he stands", () => Buttons["Cancel"].Object.ActiveInHierarchy);
        Do("leave him there", () => Hand.Click(Buttons["Cancel"]));
        // Cancel shows while he is stopped, so its absence beside Confirm tells the start from a
        // pause.
        WaitUntil("it can begin anew", () => Buttons["Confirm"].Object.ActiveInHierarchy && !Buttons["Cancel"].Object.ActiveInHierarchy);
        // Keeps the two Escapes more than 0.3 seconds of real time apart: pressed at 10.0, the
        // next one comes after 10.3.
        WaitUntil("a second Escape counts again", () => Time.RealNow > since + 0.3f);
        Do("leave", () => Hand.Tap(Key.Escape));
        WaitUntil("the world is back", () => !Panel(Digging)!.Object.ActiveSelf && Eye.Enabled);
    }

    static SceneObject Game => Panel(Digging)!.Transform.Find("Window/Ground/Game")!.Object;
    static Transform Runner => Game.Transform.Find("Runner")!;
    static System.Collections.Generic.Dictionary<string, Button> Buttons => UI.GetButtonElement(Panel(Digging)!.Transform);
}
