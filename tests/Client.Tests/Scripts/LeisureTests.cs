/*
 * Plays the digging game, the "about me" panel, the reward window and the date window through
 * their buttons and keys. The tests stand in for the server: Deliver hands the client a message,
 * and the Peer collects what the client sends, to be read back as ids or parsed records. The
 * constructor builds the UI roots, Lua and the peer before it enters the world, and the tests then
 * go through Show, Press and Close, which let frames pass after they act. Reading the peer empties
 * it, so a test reads once before the step whose requests it wants to see alone.
 */
using System.Collections.Generic;
using System.IO;
using Client.Tests.Ui;
using CustomEventSystem;
using DataProperty;
using Google.Protobuf;
using Helpers;
using HomeServer.Tests;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;

namespace Client.Tests.Scripts;

/// <summary>The screens of digging and "about me" before a server that writes down what it is asked.</summary>
public sealed class LeisureTests : ScriptTest
{
    readonly Peer server;

    /// <summary>
    /// The order matters: the roots are copied before the UI is initialised on them, and Lua is
    /// touched and the peer stands before the world is entered, since entering dispatches an event
    /// at once.
    /// </summary>
    public LeisureTests()
    {
        GateCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        foreach (var path in (string[])["UI/Root", "UI/RootOverlay", "Scene/Common/Cameras"]) Objects.Copy(Resources.Load<SceneObject>(path)!);
        UI.InitScene();
        UIManager.Inst.Init();
        _ = Lua;
        server = new();
        EnterWorld(5);
    }

    public override void Dispose()
    {
        base.Dispose();
        server.Dispose();
    }

    [Fact]
    public void One_digs_with_a_map_is_helped_up_once_and_gets_what_the_chest_holds()
    {
        // Without a map the button closes the panel, so it has to be shown again for the rest of
        // the test.
        Show("Panel_Digging");
        Press("Panel_Digging", "Confirm");
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Digging"));
        Show("Panel_Digging");
        Assert.Equal(SGDungeonController.GameState.NONE, Game.curGameState);
        Deliver(new MSG_ZGC_BAG_UPDATE { Items = { new ITEM { Id = (int)ConsumableType.TreasureMap, PileNum = 1 } } });
        // Whoever was about to leave spends no map.
        Press("Panel_Digging", "Confirm");
        Assert.Equal(SGDungeonController.GameState.NONE, Game.curGameState);
        // The click above came before any frame had run since the map arrived, so it still had its
        // old meaning. By now frames have passed, and the same button starts the run.
        Frames(2);
        Press("Panel_Digging", "Confirm");
        Assert.Equal(SGDungeonController.GameState.START, Game.curGameState);
        // PileNum is left at its default of 0, which tells the client that the map is used up.
        Deliver(new MSG_ZGC_BAG_UPDATE { Items = { new ITEM { Id = (int)ConsumableType.TreasureMap } } });

        // The frames come before the hit, so the hit that takes the last life is the last thing a
        // round does and the test goes on in the middle of the fall.
        Patience.Until(static () => Runner.GetCurHp() <= 0, () =>
        {
            Frames(3);
            Runner.OnHit();
        }, 20);
        Frames();
        // Throws away what was sent so far, so that the checks below see the requests made after
        // the fall.
        server.Read();
        // Whoever still jumps as he falls neither gives up nor helps him up by that.
        UIEventListener.Get(UI.GetButtonElement(Desk.Panel("Panel_Digging").Transform)["Cancel"].Object).onClick!(null!);
        // The Cancel click above was raised by hand because Press would have let four frames go
        // by. Both clicks thus fall within the deaf time, and neither sends anything.
        Press("Panel_Digging", "Confirm");
        Assert.Empty(server.Read());
        Frames();
        Press("Panel_Digging", "Confirm");
        // Read without a parser gives message ids as text, so one entry means that one request and
        // nothing else went out.
        Assert.Equal([$"{Id<MSG_CG_SHOVEL_GAME_REVIVE>.Value}"], server.Read());
        Deliver(new MSG_ZGC_SHOVEL_GAME_REVIVE { Result = 1 });
        // The life comes back with the server's answer, not with the press.
        Assert.Equal(3, Runner.GetCurHp());

        // Touching the end stands in for running the whole way; the request for the reward follows
        // within the next ten frames.
        Game.OnTouchItem(TriggerType.End);
        Frames(10);
        Assert.Equal([$"{Id<MSG_CG_SHOVEL_GAME_REWARDS>.Value}"], server.Read());
        Deliver(new MSG_ZGC_SHOVEL_GAME_REWARDS { Result = 1, Pass = true, Rewards = { new REWARD_ITEM_INFO { MainType = 1, TypeId = 502, Num = 50 } } });
        Frames(4);
        // After a passed run the button tells him to come back tomorrow, and one entry waits in
        // the push list.
        Assert.Equal("明天再来", Desk.Panel("Panel_Digging").Transform.Find("Window/Button_Confirm/Text")!.Object.Get<Label>()!.Text);
        Assert.Single(PushManager.Inst.dynamicPushList);
        Assert.True(UIManager.Inst.IsShowPanel("Panel_Reward"));
        Press("Panel_Reward", "Confirm");
        // Closing the reward ends the run but leaves the digging panel open.
        Assert.Equal((SGDungeonController.GameState.NONE, true), (Game.curGameState, UIManager.Inst.IsShowPanel("Panel_Digging")));
        Assert.Empty(Log);
    }

    [Fact]
    public void A_run_that_is_left_pauses_first_and_is_reported_when_it_is_given_up()
    {
        Deliver(new MSG_ZGC_BAG_UPDATE { Items = { new ITEM { Id = (int)ConsumableType.TreasureMap, PileNum = 1 } } });
        Show("Panel_Digging");
        Press("Panel_Digging", "Confirm");
        server.Read();
        // The first Close keeps the panel open and asks nothing yet; it takes a second one to
        // bring up the question.
        Press("Panel_Digging", "Close");
        Assert.True(UIManager.Inst.IsShowPanel("Panel_Digging"));
        // The way out asks first.
        Press("Panel_Digging", "Close");
        Press("Panel_Ask", "Confirm");
        Assert.True(UIManager.Inst.IsShowPanel("Panel_Digging"));
        Assert.Empty(server.Read());
        Press("Panel_Digging", "Close");
        // In this question Confirm stays and Cancel leaves. The request for the reward therefore
        // goes out here and not at the earlier answer.
        Press("Panel_Ask", "Cancel");
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Digging"));
        Assert.Equal([$"{Id<MSG_CG_SHOVEL_GAME_REWARDS>.Value}"], server.Read());
        // What was found comes when nobody looks any more.
        Deliver(new MSG_ZGC_SHOVEL_GAME_REWARDS { Result = 1 });
        Assert.Empty(Log);
    }

    [Fact]
    public void Whoever_digs_rests_behind_the_waiting_sign_until_he_goes_on_himself()
    {
        Deliver(new MSG_ZGC_BAG_UPDATE { Items = { new ITEM { Id = (int)ConsumableType.TreasureMap, PileNum = 1 } } });
        Show("Panel_Digging");
        Press("Panel_Digging", "Confirm");
        // The runner keeps his place while the ground moves, so the X of a collider beside him
        // under the same parent tells whether he runs.
        var strip = Runner.Transform.Parent!.Object.AllInChildren<SGTriggerCollider>(true)[0].Transform;
        // Gives the distance the strip moved to the left; 0 means that the run stands still.
        float Ran(int frames)
        {
            var before = strip.Position.X;
            Frames(frames);
            return before - strip.Position.X;
        }
        Assert.NotEqual(0, Ran(1));
        UI.Wait(1);
        // Six frames without movement show that the run does not go on by itself; it takes the
        // Confirm below.
        Assert.Equal(0, Ran(6));
        // He may still jump when he sees the ground again.
        Assert.False(UI.GetButtonElement(Desk.Panel("Panel_Digging").Transform)["Cancel"].Object.ActiveInHierarchy);
        Press("Panel_Digging", "Confirm");
        Assert.NotEqual(0, Ran(1));
    }

    [Fact]
    public void Only_who_runs_jumps_and_who_falls_in_a_leap_comes_down()
    {
        // Two maps, because the test starts a second run after the first is given up.
        Deliver(new MSG_ZGC_BAG_UPDATE { Items = { new ITEM { Id = (int)ConsumableType.TreasureMap, PileNum = 2 } } });
        Show("Panel_Digging");
        // The height before any jump, against which each later leap and landing is measured.
        var ground = Runner.Transform.LocalPosition.Y;
        // Before the run has begun a touch lifts nobody.
        Touch();
        Assert.Equal(ground, Runner.Transform.LocalPosition.Y);
        Press("Panel_Digging", "Confirm");
        // The mouse still rests where it began the run.
        InterfaceKeys.Click((RectTransform)Desk.Panel("Panel_Digging").Transform.Find("Window/Button_Confirm")!);
        Frames(1, 0.1f);
        Assert.True(Runner.Transform.LocalPosition.Y > ground);
        // Stops at one life, so that the last hit can be dealt in the air. Here the frames follow
        // the hit, which gives him time to come down before the next touch.
        Patience.Until(static () => Runner.GetCurHp() <= 1, () =>
        {
            Runner.OnHit();
            Frames(3);
        }, 20);
        Touch();
        Assert.True(Runner.Transform.LocalPosition.Y > ground);
        Runner.OnHit();
        // Eight frames are enough to land, and he must end exactly on the old height, not near it.
        Frames(8);
        Assert.Equal(ground, Runner.Transform.LocalPosition.Y);
        // He has no life left, so the touch must not lift him.
        Touch();
        Assert.Equal(ground, Runner.Transform.LocalPosition.Y);

        // The last run's reward comes when the next one has begun.
        Press("Panel_Digging", "Cancel");
        Press("Panel_Digging", "Confirm");
        Press("Panel_Digging", "Confirm");
        Touch();
        // Taken in the middle of a leap. The same height four frames later shows that the reward
        // window halts the run, since he would otherwise have risen or fallen.
        var height = Runner.Transform.LocalPosition.Y;
        Deliver(new MSG_ZGC_SHOVEL_GAME_REWARDS { Result = 1, Rewards = { new REWARD_ITEM_INFO { MainType = 1, TypeId = 502, Num = 50 } } });
        Frames(4);
        Assert.True(UIManager.Inst.IsShowPanel("Panel_Reward"));
        Assert.Equal(height, Runner.Transform.LocalPosition.Y);
        Assert.Empty(Log);

        // Whoever gives up in a leap comes down, too.
        Desk.Close("Panel_Reward");
        Press("Panel_Digging", "Cancel");
        Frames(8);
        Assert.Equal(ground, Runner.Transform.LocalPosition.Y);

        // Raises onDown, not a click, because the jump area answers the press itself. One frame of
        // 0.1 seconds then lifts him far enough to measure.
        static void Touch()
        {
            UIEventListener.Get(Desk.Panel("Panel_Digging").Transform.Find("Window/Ground/Area_Jump")!.Object).onDown!(null!);
            Frames(1, 0.1f);
        }
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.Up)]
    [InlineData(Key.Enter)]
    public void A_key_that_lets_him_run_is_no_jump_yet_and_the_next_one_is(Key key)
    {
        Deliver(new MSG_ZGC_BAG_UPDATE { Items = { new ITEM { Id = (int)ConsumableType.TreasureMap, PileNum = 1 } } });
        Show("Panel_Digging");
        var ground = Runner.Transform.LocalPosition.Y;
        // Enter both starts the run and is a jump key, so the height must still be that of the
        // ground after this tap.
        Tap(Key.Enter);
        Assert.Equal((SGDungeonController.GameState.START, ground), (Game.curGameState, Runner.Transform.LocalPosition.Y));
        Tap(key);
        Assert.True(Runner.Transform.LocalPosition.Y > ground);

        // Holds the key for one frame and lets it go in the next. Without the release a second tap
        // of Enter would be no new press.
        static void Tap(Key key)
        {
            foreach (var isDown in new[] { true, false })
            {
                ((NullWindow)Screen.Window).Next = input => input.Set(key, isDown);
                Frames(1, 0.05f);
            }
        }
    }

    [Fact]
    public void A_new_face_and_a_new_picture_go_to_the_server_and_come_back()
    {
        // A real home server with Anna in town judges the picture's name later on. The client
        // itself still talks to the peer, so the test carries the answers across by hand.
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // The client takes these two tables from the home server's own copies, so both sides work
        // with the same settings.
        foreach (var table in (string[])["UrlConfig", "SpaceConfig"]) DataListManager.Inst.Parse(null, home.Get(table + ".xml"));
        EnterWorld(anna.Uid);
        // The photo list delivered below names Anna as its owner, so the player must carry her uid
        // in place of the 5 from the constructor.
        PLAYER.uid = anna.Uid;
        Show("Panel_AboutMe");
        Directory.CreateDirectory(App.CacheFolder);
        var file = Path.Combine(App.CacheFolder, "picked.jpg");
        // Two pixels of four bytes each, red and green, make a picture of 2 by 1. That unusual
        // size is how the waits below recognise it, and the content is PNG despite the file's
        // ending.
        File.WriteAllBytes(file, TextureFile.ToPng([255, 0, 0, 255, 0, 255, 0, 255], 2, 1, false));

        Press("Panel_AboutMe", "Face");
        // Stands in for the device's picker, which would call back with the chosen file.
        PhotoPickManager.Inst.PickPhotoCallback(file);
        Platform.Tests.Frames.Until(() => Face.sprite is { Size: { X: 2, Y: 1 } });
        Assert.True(MSG_CG_SHOW_FACEJPG.Parser.ParseJson(Next(MSG_CG_SHOW_FACEJPG.Parser)).ShowFaceJpg);

        Close("Panel_PickPicture");
        Press("Panel_AboutMe", "Confirm");
        PhotoPickManager.Inst.PickPhotoCallback(file);
        // The client chooses the name, so the test reads it from the request and uses it in each
        // later message.
        var name = MSG_CG_UPLOAD_PHOTO.Parser.ParseJson(Next(MSG_CG_UPLOAD_PHOTO.Parser)).PhotoName;
        // Result 1 from the real server shows that it accepts a name made by the client.
        Assert.Equal(1, anna.Wait<MSG_CG_UPLOAD_PHOTO, MSG_ZGC_UPLOAD_PHOTO>(new() { PhotoName = name }).Result);
        Deliver(new MSG_ZGC_UPLOAD_PHOTO { PhothName = name, Result = 1 });
        Deliver(new MSG_ZGC_PHOTO_LIST { OwnerUid = anna.Uid, PhotoList = { name } });
        var cells = Desk.Panel("Panel_AboutMe").Transform.Find("Window/Pictures/Cells")!;
        // Waits for the cell and for its texture, since the picture is loaded after the cell is
        // made.
        Platform.Tests.Frames.Until(() => cells.ChildCount == 1 && cells.Child(0).Object.GetInChildren<RawImage>()!.Texture is { Width: 2 });

        Run($"LuaEventManager.Dispatch(Event.OPEN_UI, {{ 'Panel_Picture', '{name}' }})");
        // Counts the files of that name in the cache folder and its subfolders. Once the large
        // picture is open there are two.
        string[] Copies() => Directory.GetFiles(App.CacheFolder, name, SearchOption.AllDirectories);
        Platform.Tests.Frames.Until(() => Copies().Length == 2);
        Press("Panel_Picture", "TakeDown");
        Press("Panel_Ask", "Confirm");
        // After the question is confirmed both copies are still there; they go when the server has
        // agreed.
        Assert.Equal(2, Copies().Length);
        Deliver(new MSG_ZGC_REMOVE_PHOTO { PhotoName = name, Result = 1 });
        Assert.Empty(Copies());
        // The picked file lay in the cache folder and is gone as well.
        Assert.False(File.Exists(file));
        Assert.Empty(Log);
    }

    [Fact]
    public void Each_upload_answers_whoever_began_it()
    {
        using PictureServer pictures = new();
        var file = Path.Combine(App.DataFolder, "face.png");
        File.WriteAllBytes(file, [1]);
        // A global table, because the callbacks are made in separate scripts that share no locals.
        Run("answers = {}");
        foreach (var name in (string[])["first", "second"])
        {
            pictures.Files[name] = System.Text.Encoding.UTF8.GetBytes(name);
            Run($"PhotoPickManager.Inst:PickPhoto(function(answer) answers[#answers + 1] = '{name}:' .. answer end, '{pictures.Url}{name}', false)");
            // The second pick begins without waiting for the first upload's answer, so both may be
            // under way together.
            PhotoPickManager.Inst.PickPhotoCallback(file);
        }
        Platform.Tests.Frames.Until(() => Run("return #answers") is 2);
        // The uploads may end in either order, hence the sort. Each entry pairs the callback's
        // name with the server's answer, so crossed answers would read "first:second".
        Assert.Equal("first:first second:second", Run("table.sort(answers) return table.concat(answers, ' ')"));
    }

    [Fact]
    public void Rewards_that_come_together_are_shown_one_after_the_other()
    {
        // Both rewards are asked for in one script, before a frame can pass: '1:502:1' and then
        // '1:502:2'.
        Run("for number = 1, 2 do require 'Game.Rewards'.Show('1:502:' .. number, 'Reward ' .. number) end");
        for (var i = 1; i <= 2; i++)
        {
            Frames(10, 0.1f);
            var window = Desk.Panel("Panel_Reward").Transform.Find("Window")!;
            // After one second the window must be at its full scale, also the second time, when it
            // opens again after having been closed.
            Assert.Equal(($"Reward {i}", true, 1), (window.Find("Title")!.Object.Get<Label>()!.Text, window.Object.ActiveInHierarchy, window.LocalScale.X));
            Press("Panel_Reward", "Confirm");
        }
        Frames(10, 0.1f);
        Assert.False(UIManager.Inst.IsShowPanel("Panel_Reward"));
    }

    [Fact]
    public void A_birthday_is_asked_for_sent_and_shown()
    {
        Show("Panel_AboutMe");
        Press("Panel_AboutMe", "Birthday");
        Frames(4);
        // Looks the field up at each call, so it also works after the window was closed and opened
        // anew.
        InputField Field(string name) => Desk.Panel("Panel_PickDate").Transform.Find("Window/" + name)!.Object.Get<InputField>()!;
        void Enter(string year, string month, string day)
        {
            (Field("Year").Text, Field("Month").Text, Field("Day").Text) = (year, month, day);
            Press("Panel_PickDate", "Confirm");
        }
        // The window stays, and the wrong field is free for another try.
        foreach (var (year, month, day, wrong) in new[] { ("2099", "5", "9", "Year"), ("1899", "5", "9", "Year"), ("2001", "13", "9", "Month"), ("2001", "2", "29", "Day") })
        {
            // The years 2099 and 1899 are refused, there is no month 13, and 2001 has no 29
            // February because it is no leap year.
            Enter(year, month, day);
            Assert.Equal((true, "", true), (UIManager.Inst.IsShowPanel("Panel_PickDate"), Field(wrong).Text, Field(wrong).IsFocused));
        }
        // The four refused dates must not have reached the server.
        Assert.Empty(server.Read(MSG_CG_SET_BIRTHDAY.Parser));
        Enter("2001", "5", "9");
        // Month and day are padded for the server, 5 and 9 becoming 05 and 09, while the label and
        // the fields show them without the zero.
        Assert.Equal("{ \"Birthday\": \"2001-05-09\" }", Next(MSG_CG_SET_BIRTHDAY.Parser));
        Deliver(new MSG_ZGC_SET_BIRTHDAY { Result = 1 });
        // The label takes the date from this message; the answer before it carries just a result.
        Deliver(new SHOW_SPACEINFO { Birthday = "2001-05-09" });
        Assert.Equal("2001 年 5 月 9 日", Desk.Panel("Panel_AboutMe").Transform.Find("Window/Birthday")!.Object.Get<Label>()!.Text);
        // Whoever looks again finds it there, and types over it.
        Press("Panel_AboutMe", "Birthday");
        Assert.Equal(("2001", "5", "9"), (Field("Year").Text, Field("Month").Text, Field("Day").Text));
        ((NullWindow)Screen.Window).Next = static input => input.Type("1");
        // The old year is replaced, giving "1" and not "20011".
        Frames();
        Assert.Equal("1", Field("Year").Text);
        Assert.Empty(Log);
    }

    /// <summary>
    /// These three are looked up at each use, so no test keeps an object of a panel that has since
    /// been closed.
    /// </summary>
    static SGDungeonController Game => Desk.Panel("Panel_Digging").Object.AllInChildren<SGDungeonController>(true)[0];
    static SGPlayerController Runner => Game.Object.AllInChildren<SGPlayerController>(true)[0];
    static CircleImage Face => Desk.Panel("Panel_AboutMe").Transform.Find("Window/Face")!.Object.Get<CircleImage>()!;

    // The panel asks for its pictures, which the server takes for the end of what was sent.
    string Next(MessageParser parser)
    {
        List<string> asked = [];
        // Each poll replaces the list, and the wait ends with the first one that brings something.
        // Two requests of the kind in that poll fail the test.
        Platform.Tests.Frames.Until(() => (asked = server.Read(parser)).Count > 0);
        return Assert.Single(asked);
    }

    /// <summary>
    /// Serialises the record and dispatches it as the bytes scripts receive, without going through
    /// the network. A second call puts another player in the world.
    /// </summary>
    static void EnterWorld(int uid)
    {
        var world = new MSG_GC_ENTER_WORLD { MyselfInfo = new() { Uid = uid, Name = "Anna", Level = 3, HeroId = 1005 }, Currencies = new() };
        EventManager.Dispatch(EventConst.ON_ENTER_WORLD, new Scripting.LuaByteBuffer(world.ToByteArray()));
    }

    static void Show(string name)
    {
        Desk.Show(name);
        Frames(4);
    }

    static void Close(string name)
    {
        Desk.Close(name);
        Frames(4);
    }

    static void Press(string panel, string button)
    {
        // A button without a handler throws here, so a dead button fails the test instead of
        // passing unnoticed.
        UIEventListener.Get(UI.GetButtonElement(Desk.Panel(panel).Transform)[button].Object).onClick!(null!);
        // Longer than a question is deaf, however the clock rounds.
        Frames(4);
    }
}
