/*
 * Plays battles through the whole client frame by frame and checks what a player would see and
 * could do. Most tests open a ClientBattle, step it with Until to a wanted state, push it with Lua
 * scripts, events or clicks, and then read panels or script results. Kept battles go another way:
 * Keep fights one in the bare simulation and leaves its file, Replay starts the client on it, and
 * Watch steps the frame loop to the result. The client's state is static, so the constructor sets
 * the folders and Dispose resets the client after each test.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Battle;
using CustomEventSystem;
using Runner;
using ZoneServerLib;

namespace Client.Tests;

public sealed class ClientBattleTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so the old data folder is remembered
    /// before it is overwritten.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory().FullName, before = App.DataFolder;

    public ClientBattleTests() => (App.ContentFolder, App.DataFolder) = (EmptyWorld.Content, folder);

    public void Dispose()
    {
        // The order matters: the client is reset while its data folder still exists, and the
        // folder goes last, when App no longer points to it.
        ClientRun.Reset();
        App.DataFolder = before;
        Directory.Delete(folder, true);
    }

    [Theory]
    [InlineData(9002)]
    [InlineData(9003)]
    public void The_whole_client_fights_the_same_battle_as_the_bare_simulation(int dungeon)
    {
        var file = Path.Combine(folder, "records");
        // The battle is disposed before the log, and both before the file is opened again for
        // reading. The plot is off in both runs, or they wouldn't be comparable.
        using (RecordLog log = new(File.Create(file)))
        using (ClientBattle battle = new(dungeon, 7, log.Add) { HasPlot = false })
        {
            // Counts frames, at most 200 seconds of battle. The loop also ends when time runs out,
            // and the assertion after it tells that case from a real result.
            for (var left = 200 / ClientBattle.Frame; battle.Result == null && left > 0; left--) battle.Step();
            Assert.NotNull(battle.Result);
        }
        // The bare battle runs without a client, so the tables are loaded by hand. Its records go
        // to a log that reads the client's file, and Difference stays null as long as both agree.
        Tables.Load(EmptyWorld.Content);
        using RecordLog same = new(null, File.OpenRead(file));
        using BareBattle bare = new(dungeon, 7) { HasPlot = false, Written = same.Add };
        bare.Start();
        while (bare.Result == null) bare.Step(ClientBattle.Frame);
        // The difference serves as the message too, so a failure shows where the two runs part.
        Assert.True(same.Difference == null, same.Difference);
    }

    [Fact]
    public void A_charged_skill_wears_the_colour_of_its_ring()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        // The panel and its team appear some frames after the start, so the pattern asks for a
        // child before it touches the first one. An active Disc2 is the charged skill that the
        // test waits for.
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } team && team.Child(0).Find("Disc2")!.Object.ActiveSelf);
        var disc = Find("Panel_Battle")!.Transform.Find("Team")!.Child(0).Find("Disc2")!;
        Assert.Equal(("镇", Color.Parse("E0A024")), (disc.Find("Sign")!.Object.Get<Label>()!.Text, disc.Find("Ring")!.Object.Get<Image>()!.Color));
    }

    [Fact]
    public void A_skill_that_was_called_rests_until_it_was_cast()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } team && team.Child(0).Find("Disc2")!.Object.ActiveSelf);
        // The script takes some skill of one hero, and lit charges it with each given energy in
        // turn before asking CanCast. From 0 to 5 it is ready. After the call a further 5 isn't
        // enough, since the energy never fell, while 0 and then 5 makes it ready again. Hence
        // true, false, true.
        Assert.Equal(["true", "false", "true"], LuaManager.GetMainState()!.DoText("""
            local item
            for _, actor in pairs(CharacterManager.Inst:GetMyHeroActors()) do item = require 'UI.Panels'.Call('Panel_Battle', 'Hero', actor.Info.baseId) end
            local _, skill = next(item.skills)
            local function lit(...)
              for _, energy in ipairs { ... } do item:Charge(skill.id, energy, 5) end
              return tostring(item:CanCast(skill))
            end
            local ready = lit(0, 5)
            item:Call(skill.id)
            return ready, lit(5), lit(0, 5)
            """, "test"));
    }

    [Fact]
    public void Signs_are_grey_while_their_hero_is_stunned_or_silent()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        // The panel's signs and the actors are waited for together, because the next lines need a
        // hero that exists in both.
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } && CharacterManager.Inst.GetMyHeroActors().Count > 0);
        var hero = CharacterManager.Inst.GetMyHeroActors().Values.First(actor => actor != null)!;
        // The Lua variable hero is global on purpose: Lit runs as a script of its own and finds it
        // there.
        LuaManager.GetMainState()!.DoText($$"""
            hero = require 'UI.Panels'.Call('Panel_Battle', 'Hero', {{hero.Info.baseId}})
            for _, skill in ipairs { 5101, 5301, 6111 } do hero:Charge(skill, 150, 150) end
            """, "test");
        Assert.Equal("5101 5301 6111", Lit());
        // Buff 210 leaves 6111 castable and greys the other two, and buff 9 on top greys that as
        // well. With both gone all three must come back without a new charge.
        hero.AddBuff(210);
        Assert.Equal("6111", Lit());
        hero.AddBuff(9);
        Assert.Equal("", Lit());
        hero.RemoveBuff(210);
        hero.RemoveBuff(9);
        Assert.Equal("5101 5301 6111", Lit());

        string Lit()
        {
            // One frame passes before the question, so that a buff just added or removed has been
            // taken up.
            battle.Step();
            return (string)LuaManager.GetMainState()!.DoText("""
                local lit = {}
                for _, id in ipairs { 5101, 5301, 6111 } do if hero:CanCast(hero.skills[id]) then lit[#lit + 1] = id end end
                return table.concat(lit, ' ')
                """, "test")[0]!;
        }
    }

    [Fact]
    public void Who_fights_by_himself_lets_souls_out_only_upon_foes()
    {
        const int soul = 5301;
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } && CharacterManager.Inst.GetMyHeroActors().Count > 0);
        var hero = CharacterManager.Inst.GetMyHeroActors().Values.First(actor => actor != null)!;
        // Replaces the client's Send with a function that notes the skill's id, so a cast shows in
        // the table cast and isn't sent on.
        LuaManager.GetMainState()!.DoText("cast = {} require 'Net.Messages'.Send = function(_, record) cast[record.SkillId] = true end", "test");
        // This must be asked before a foe is in reach. The same question after the wait below
        // differs by the foe alone.
        Assert.False(IsCast());
        Until(battle, () => CharacterManager.Inst.IsHaveEnemy(hero));
        Assert.True(IsCast());

        // Charges the soul afresh each time, dispatches the event to cast, and looks whether Send
        // was reached. The pattern is [true] holds for exactly one returned value that is true.
        bool IsCast()
        {
            LuaManager.GetMainState()!.DoText($"require 'UI.Panels'.Call('Panel_Battle', 'Hero', {hero.Info.baseId}):Charge({soul}, 150, 150)", "test");
            EventManager.Dispatch(EventConst.CAST_ALL_HERO_SKILL, hero.GetId());
            return LuaManager.GetMainState()!.DoText($"return cast[{soul}] == true", "test") is [true];
        }
    }

    [Fact]
    public void Guidance_lights_up_also_what_was_called_but_not_yet_cast()
    {
        // Whatever is charged is called at once here, but nobody casts while the dialog is read.
        using ClientBattle battle = new(9101, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_BattleDialog") != null && BattleClientManager.Inst.IsBattlePause());
        // Calls each skill of the current hero while the battle is paused by the dialog, so that
        // they are called but can't be cast yet. The variable own stays global for the later
        // scripts.
        Run("""
            require 'Game.Tasks'.now = { Id = 1, CurNum = 0, ParamNum = 1 }
            own = require 'UI.Panels'.Call('Panel_Battle', 'Hero', PLAYER.CurrentActor.Info.baseId)
            for id in pairs(own.skills) do BattleGuideManager.Inst:DoSkill(own.id, id) end
            """);
        for (var i = 0; i < 10; i++) battle.Step();
        // The same question is put before and after the guide starts. First Lowest(false) finds
        // nothing, as all is called already; under guide 461 it has to find a skill all the same.
        Assert.Equal([false], Run("return own:Lowest(false) ~= nil"));
        EventManager.Dispatch(EventConst.START_GUIDE, 461);
        for (var i = 0; i < 10; i++) battle.Step();
        Assert.Equal([true], Run("return own:Lowest(false) ~= nil"));
    }

    [Fact]
    public void A_hint_waits_for_its_sign_while_the_battle_goes_on_and_then_answers_only_to_its_keys()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        void Step(float seconds)
        {
            // Seconds are turned into whole frames, and a remainder still costs a full one.
            for (var left = seconds; left > 0; left -= ClientBattle.Frame) battle.Step();
        }
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } team && team.Child(0).Find("Disc2")!.Object.ActiveSelf);
        // Prepares globals for the scripts below. The function press builds the key's name from
        // the digit on the hero's own label, so it follows whatever place he has in the team, and
        // the Cast listener leaves the last skill cast in the variable cast.
        Run("""
            Guide, Panels = require 'Game.Guide', require 'UI.Panels'
            require 'Game.Tasks'.now = { Id = 1, CurNum = 0, ParamNum = 1 }
            own = Panels.Call('Panel_Battle', 'Hero', PLAYER.CurrentActor.Info.baseId)
            function press(isShifted) Panels.Call('Panel_Battle', 'OnKey', 'Digit' .. own:Part('Key', Label).Text, isShifted) end
            require 'Game.News'.On('Cast', function(skill) cast = skill end)
            own:FightAsSoul(true)
            """);
        EventManager.Dispatch(EventConst.START_GUIDE, 463);
        Step(0.2f);
        // The guide pauses the battle at first. Two seconds later it must be running again,
        // because the sign to be shown hasn't lit up and the hint may not hold up the fight for
        // it.
        Assert.True(BattleClientManager.Inst.IsBattlePause());
        Step(2);
        // Others strike meanwhile, which is no answer to words that nobody has read.
        Run("require 'Game.News'.Tell('Cast', 1) cast = nil");
        Assert.False(BattleClientManager.Inst.IsBattlePause());
        // Empties and calls the hero's skills, so the sign has to charge anew. The pause that
        // Until then waits for is the hint's second one, with the sign in place.
        Run("own:FightAsSoul(false) for id in pairs(own.skills) do own:Charge(id, 0) BattleGuideManager.Inst:DoSkill(own.id, id) end");
        Until(battle, () => BattleClientManager.Inst.IsBattlePause());
        // While a question lies open even the right key goes unanswered. Once it is closed, the
        // plain key is still refused and the shifted one casts.
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Ask");
        Assert.Equal([null], Run("press(true) return cast"));
        EventManager.Dispatch(EventConst.CLOSE_UI, "Panel_Ask");
        // Whoever is shown how to call a soul learns its keys.
        Assert.Equal([null], Run("press(false) return cast"));
        // Three things are proved at once: a skill was cast, it is a soul, and the cast has ended
        // the guide, since its id is nil.
        Assert.Equal([true], Run("press(true) return own.skills[cast].isSoul and Guide.id == nil"));

        EventManager.Dispatch(EventConst.START_GUIDE, 462);
        Step(1);
        RectTransform guide = (RectTransform)Find("Panel_Guide")!.Transform, frame = (RectTransform)guide.Find("Frame")!;
        // The frame's lower edge may not drop below the panel's, both measured from the middle. In
        // a panel 1080 high the limit is -540, so a frame 200 high may sit at -440 but no lower.
        Assert.True(frame.AnchoredPosition.Y - frame.SizeDelta.Y / 2 >= -guide.Size.Y / 2);
    }

    [Fact]
    public void Nobody_casts_while_somebody_speaks()
    {
        using ClientBattle battle = new(9101, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_BattleDialog") != null && BattleClientManager.Inst.IsBattlePause());
        // Charges all skills fully and presses the keys 1 to 5 during the dialog. The variable
        // cast starts as nil and is set by the Cast news, so null means that nothing was cast.
        Assert.Equal([null], Run("""
            local own, cast = require 'UI.Panels'.Call('Panel_Battle', 'Hero', PLAYER.CurrentActor.Info.baseId)
            for id in pairs(own.skills) do own:Charge(id, 1, 1) end
            require 'Game.News'.On('Cast', function(skill) cast = skill end)
            for key = 1, 5 do require 'UI.Panels'.Call('Panel_Battle', 'OnKey', 'Digit' .. key, false) end
            return cast
            """));
    }

    [Theory]
    [InlineData("Confirm", false)]
    [InlineData("Close", true)]
    public void Whoever_fights_on_after_all_ends_his_pause_and_whoever_takes_the_question_back_does_not(string answer, bool isPaused)
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        // Waits for a monster with its model made, so that the battle is truly under way before it
        // is paused.
        Until(battle, () => CharacterManager.Inst.ActorList.Values.Any(actor => actor is MonsterActor monster && monster.IsCreatedModel()));
        BattleGuideManager.Inst.PauseBattle(true);
        // Closing the battle panel asks first, and the 30 frames let that question open before its
        // button is looked up by name.
        Run("require 'UI.Panels'.Call('Panel_Battle', 'Close')");
        for (var i = 0; i < 30; i++) battle.Step();
        UIEventListener.Get(UI.GetButtonElement(UIManager.Inst.GetPanel("Panel_Ask")!.Transform)[answer].Object).onClick!(null!);
        battle.Step();
        // The pause was set through the manager, yet the panel's toggle is read, so this checks
        // too that both agree.
        Assert.Equal(isPaused, UIManager.Inst.GetPanel("Panel_Battle")!.Transform.Find("Pause")!.Object.Get<Toggle>()!.IsOn);
    }

    [Fact]
    public void In_a_pause_a_warning_waits_with_its_blow()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => CharacterManager.Inst.ActorList.Values.Any(actor => actor is MonsterActor monster && monster.IsCreatedModel()));
        Warn();
        // Lets the circle fill for 12 frames, so that its state in the pause is neither empty nor
        // full.
        for (var i = 0; i < 12; i++) battle.Step();
        var filled = Filled()!.Value;
        BattleGuideManager.Inst.PauseBattle(true);
        for (var i = 0; i < 60; i++) battle.Step();
        // A pause of 60 frames is longer than the warning's whole life, so a circle that ran on
        // would be gone by now. The small tolerance allows for about one frame of filling.
        Assert.Equal(filled, Filled()!.Value, 0.04f);
        BattleGuideManager.Inst.PauseBattle(false);
        for (var i = 0; i < 12; i++) battle.Step();
        // By now 24 frames have run outside the pause. The circle is gone after 30, and 24 / 30 =
        // 0.8 lies in the middle of this range.
        Assert.InRange(Filled()!.Value, 0.7f, 0.9f);
        for (var i = 0; i < 6; i++) battle.Step();
        Assert.Null(Filled());

        // Tables may leave its end to the blow.
        Warn();
        // With a delay of -1 the circle has no end of its own. It must outlast 45 frames in the
        // pause and 45 after it, which a timed one wouldn't.
        Circle()!.delay = -1;
        BattleGuideManager.Inst.PauseBattle(true);
        for (var i = 0; i < 45; i++) battle.Step();
        BattleGuideManager.Inst.PauseBattle(false);
        for (var i = 0; i < 45; i++) battle.Step();
        Assert.NotNull(Circle());

        static void Warn() => CharacterManager.Inst.ActorList.Values.OfType<MonsterActor>().First().SkillAlarm(0, 7143, 0, 0, 0, 0, 0);
        static RecycleObjectComponent? Circle() => Objects.FindComponents<RecycleObjectComponent>().Find(static one => one.key.EndsWith("range_circle", StringComparison.Ordinal));

        // Null means that no circle is left, which the test above uses as the sign of its end. The
        // fill is read from the renderer's property block, where it is kept for this one circle.
        static float? Filled()
        {
            var circle = Circle();
            if (circle == null) return null;
            PropertyBlock block = new();
            circle.Object.GetInChildren<MeshRenderer>()!.GetBlock(block);
            return block.GetFloat("_Filled");
        }
    }

    [Fact]
    public void Towards_the_end_the_clock_counts_down_in_red()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        var table = File.ReadAllText(Path.Combine(EmptyWorld.Content, "XML/Client/Dungeon.xml"));
        // The alarm is moved from 150 to 2 in the text parsed here, not in the file. If the table
        // no longer held that exact text, Replace would change nothing and the expected times
        // wouldn't appear.
        DataListManager.Inst.Parse("", table.Replace("AlarmTime=\"150\"", "AlarmTime=\"2\"", StringComparison.Ordinal));
        List<(string, Color)> told = [];
        // The condition gathers as it waits: each frame it compares the clock's text and colour
        // with the last entry and adds them if either changed. It ends at the fourth entry.
        Until(battle, () =>
        {
            if (Find("Panel_Battle") == null) return false;
            var clock = Part<Label>("Panel_Battle", "Clock");
            if (told.LastOrDefault() != (clock.Text, clock.Color)) told.Add((clock.Text, clock.Color));
            return told.Count == 4;
        });
        Color ink = Color.Parse("2A2421"), red = Color.Parse("C4361F");
        // The clock first tells the time spent and then, from the alarm on, the time left. After 2
        // seconds 02:58 remain, as 2 + 178 makes three minutes, and from there it runs backwards.
        Assert.Equal([("00:00", ink), ("00:01", ink), ("02:58", red), ("02:57", red)], told);
    }

    [Fact]
    public void A_boss_who_weakens_is_heard_and_nothing_stands_before_him_as_he_comes_and_falls()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { }, true) { HasPlot = false };
        List<object?> cries = [];
        List<float> before = [];
        var shot = 0f;
        Until(battle, () => Find("Panel_Battle") != null);
        // The two texts are fetched from the game's own table in the order in which they must be
        // heard.
        var words = Run("local say = require 'Game.Texts' return say 'Battle.rage211', say 'Battle.call'");
        Until(battle, () =>
        {
            var panel = Find("Panel_Battle")!;
            var cry = panel.Transform.Find("Cry")!;
            var word = cry.Find("Text")!.Object.Get<Label>()!.Text;
            // Takes a cry while it is visible, if it is one of the two expected. Comparing it with
            // the last entry keeps a cry that stands for many frames from being counted again.
            if (cry.Object.ActiveSelf && words.Contains(word) && !word.Equals(cries.LastOrDefault())) cries.Add(word);
            // Each entrance and each fall, once the signs had time to go.
            shot = Camera.Main!.Object.GetInParents<MonsterActor>() != null ? shot + ClientBattle.Frame : 0;
            // The camera hangs under a monster during such a shot, and shot adds up the seconds
            // until it leaves. Within the first half second the signs may still be fading, so
            // their alpha is noted after that.
            if (shot > .5f) before.Add(panel.Transform.Find("Team")!.Object.Get<CanvasGroup>()!.Alpha);
            return battle.Result != null;
        });
        Assert.Equal(words, cries);
        // Needed before the next line, because Assert.All passes on an empty list.
        Assert.NotEmpty(before);
        Assert.All(before, static alpha => Assert.Equal(0, alpha));
    }

    [Fact]
    public void A_guided_battle_is_led_by_its_plot_to_its_last_dialog()
    {
        List<string> plot = [];
        using ClientBattle battle = new(9003, 1, static (_, _) => { });
        Until(battle, () => BattleClientManager.CurDungeonMap != null);
        // Listens once the map is there, so guides and dialogs land in one list and their order
        // can be compared at the end.
        EventManager.AddListener(EventConst.START_GUIDE, id => plot.Add($"guide {id}"));
        while (plot.LastOrDefault() != "dialog 3")
        {
            Until(battle, () => Find("Panel_BattleDialog") is { } && BattleClientManager.Inst.IsBattlePause());
            // A dialog's number is the count of those before it plus one, so the third to open is
            // noted as dialog 3 and ends the loop.
            plot.Add("dialog " + (plot.Count(line => line.StartsWith("dialog", StringComparison.Ordinal)) + 1));
            Assert.False(Part<Toggle>("Panel_Battle", "Pause").Interactable);
            // Somebody may walk meanwhile, but nobody fights.
            var hurt = BattleClientManager.CurDungeonMap!.MonsterList.Values.Sum(monster => monster.GetHp());
            for (var i = 0; i < 30; i++) battle.Step();
            // The monsters' health is summed before and after 30 frames with the dialog open. An
            // equal sum means that no blow has landed.
            Assert.Equal(hurt, BattleClientManager.CurDungeonMap.MonsterList.Values.Sum(monster => monster.GetHp()));
            Click("Panel_BattleDialog", "Area_Confirm");
            battle.Step();
            Assert.False(BattleClientManager.Inst.IsBattlePause());
        }
        // The guide has to come between the first two dialogs. An extra one anywhere would
        // lengthen the list and fail here.
        Assert.Equal(["dialog 1", "guide 1", "dialog 2", "dialog 3"], plot);
        Assert.Equal(DungeonResult.Success, battle.Result);
    }

    [Fact]
    public void Dialogs_wait_for_each_other_and_one_that_fails_sets_the_battle_free()
    {
        using ClientBattle battle = new(9003, 1, static (_, _) => { });
        Until(battle, () => Find("Panel_BattleDialog") is { });
        // Sent while the first dialog is open, so the second has to wait its turn.
        EventManager.Dispatch(EventConst.SHOW_DUNGEON_DIALOG, 2);
        const bool unreadable = true;
        // A bool where a dialog's number is expected makes this one fail. It stands last in line,
        // after the one that can be shown.
        EventManager.Dispatch(EventConst.SHOW_DUNGEON_DIALOG, unreadable);
        Read();
        // The first Read has closed the first dialog, and the second one holds the pause in its
        // place. After the next Read only the failing one is left: it must show nothing, end the
        // pause and give the Pause toggle back.
        Assert.NotNull(Find("Panel_BattleDialog"));
        Assert.True(BattleClientManager.Inst.IsBattlePause());
        Read();
        Assert.Null(Find("Panel_BattleDialog"));
        Assert.False(BattleClientManager.Inst.IsBattlePause());
        Assert.True(Part<Toggle>("Panel_Battle", "Pause").Interactable);

        void Read()
        {
            for (var i = 0; i < 20; i++) battle.Step();
            Click("Panel_BattleDialog", "Area_Confirm");
        }
    }

    [Fact]
    public void Escape_leads_on_through_a_battle_and_never_out_of_the_game()
    {
        List<string> seen = [];
        using ClientBattle battle = new(9101, 7, static (_, _) => { });
        // Before each step Escape is held on even frames and released on odd ones, so that it
        // counts as a new press again and again. The topmost panel is noted when it changes, so
        // each entry in seen is one appearance. The wait ends when the dialog has come up twice
        // and the battle panel is on top again.
        Until(battle, () =>
        {
            ((NullWindow)Screen.Window).Next = static input => input.Set(Key.Escape, Time.FrameCount % 2 == 0);
            var top = PanelKeys.Topmost().OrNull()?.panelKey ?? "";
            if (seen.LastOrDefault() != top) seen.Add(top);
            Assert.True(top != UIPanelName.PANEL_QUIT, string.Join(' ', seen));
            return seen.Count(static name => name == "Panel_BattleDialog") == 2 && top == "Panel_Battle";
        });
        // Shows that the loading screen was among those on which Escape was pressed.
        Assert.Contains(UIPanelName.PANEL_LOADING, seen);
    }

    [Fact]
    public void Where_the_story_has_won_words_go_by_themselves()
    {
        using ClientBattle battle = new(9101, 7, static (_, _) => { });
        // Known tasks with no current one are how the script tells the client that the story is
        // won.
        Run("Tasks = require 'Game.Tasks' Tasks.isKnown, Tasks.now = true, nil");
        Until(battle, () => Find("Panel_BattleDialog") != null);
        for (var i = 0; i < 15; i++) battle.Step();
        // The dialog must stay long enough to be read: it still stands after 15 frames, and goes
        // later without a click.
        Assert.NotNull(Find("Panel_BattleDialog"));
        Until(battle, () => Find("Panel_BattleDialog") == null && !BattleClientManager.Inst.IsBattlePause());
    }

    [Fact]
    public void Whoever_lets_his_heroes_fight_by_themselves_finds_it_so_after_a_restart_but_no_newcomer_does()
    {
        // The three runs share one data folder, so what one keeps the next one finds. Each has a
        // client battle of its own, which is disposed before the next begins.
        for (var run = 0; run < 3; run++)
        {
            using ClientBattle battle = new(9002, 7, static (_, _) => { });
            Until(battle, () => Find("Panel_Battle") != null);
            if (run == 2)
                Run("""
                    local Tasks, Screens = require 'Game.Tasks', require 'UI.Battle.Screens'
                    Tasks.isKnown, Tasks.now = true, { Id = 1, CurNum = 0, ParamNum = 1 }
                    Screens.End()
                    Screens.Begin()
                    """);
            var auto = Part<Toggle>("Panel_Battle", "Auto");
            // In run 0 nothing is kept yet, so the toggle is off. Run 1 finds it on from run 0.
            // Run 2 has begun the screens again with an early task as the current one, and there
            // the kept choice doesn't count.
            Assert.Equal(run == 1, auto.IsOn);
            auto.IsOn = true;
            // The second half of a double click.
            if (run == 0) auto.IsOn = false;
            // In run 0 the toggle was switched on and at once off again, and it must still be on.
            Assert.True(auto.IsOn);
        }
    }

    [Fact]
    public void How_a_tree_grows_is_told_once_a_soul_can_make_it_grow_and_until_then_the_battle_goes_on()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 });
        // Shows a tree of seven unlit signs, each of the current hero's job, so that his soul
        // would fit the next one.
        Run("""
            require 'Game.Tasks'.now = { Id = 7, CurNum = 0, ParamNum = 1 }
            local panels, tree = require 'UI.Panels', {}
            hero = panels.Call('Panel_Battle', 'Hero', PLAYER.CurrentActor.Info.baseId)
            for i = 1, 7 do tree[i] = { Job = hero.job, Enabled = false, BuffId = 0 } end
            panels.Call('Panel_Battle', 'OnMix', { InstanceId_1 = 0, LeftTime = 8000, TotalTime = 8000, Tree = tree })
            """);
        // With no soul charged the lesson would be of no use yet, so ten frames must pass without
        // a pause.
        for (var i = 0; i < 10; i++)
        {
            battle.Step();
            Assert.False(BattleClientManager.Inst.IsBattlePause());
        }
        // The full charge is all that changes, and within three frames it must bring both the
        // pause and the guide's panel.
        Run("hero:Charge(5301, 150, 150)");
        for (var i = 0; i < 3; i++) battle.Step();
        Assert.True(BattleClientManager.Inst.IsBattlePause());
        Assert.NotNull(Find("Panel_Guide"));
    }

    [Fact]
    public void A_tree_that_is_cut_short_says_why_and_nobody_is_blamed_for_it()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } && CharacterManager.Inst.GetMyHeroActors().Count > 0);
        var hero = CharacterManager.Inst.GetMyHeroActors().Values.First(actor => actor != null)!;
        // Builds the tools for the rest of the test. The function mix shows a tree of seven signs
        // of the hero's job with the first lit or not, and call reports that his soul is out. Both
        // hand messages straight to the panel, so the test decides their order.
        Run($$"""
            Panels, Screens = require 'UI.Panels', require 'UI.Battle.Screens'
            hero = Panels.Call('Panel_Battle', 'Hero', {{hero.Info.baseId}})
            hero:Charge(5301, 150, 150)
            function mix(isLit)
              local tree = {}
              for i = 1, 7 do tree[i] = { Job = hero.job, Enabled = isLit and i == 1, BuffId = 0 } end
              Panels.Call('Panel_Battle', 'OnMix', { InstanceId_1 = {{hero.GetId()}}, LeftTime = 8000, TotalTime = 8000, Tree = tree })
            end
            function call() Panels.Call('Panel_Battle', 'OnSoul', { [0] = hero.id, [1] = 0 }) end
            """);
        // The soul is out while no sign is lit. After 45 frames it has had its time, so a stun
        // that follows isn't held against the hero.
        var name = (string)Run("mix(false) call() return hero.name")[0]!;
        Step(45);
        // By now his sign would be lit.
        Stun();
        Assert.Equal("", Note());
        Run("call()");
        Stun();
        // Here the stun comes straight after the call, while the soul is on its way, and the note
        // names him.
        Assert.Contains(name, Note(), StringComparison.Ordinal);
        // Reads the mark that the stun has left and clears it, then lights a sign. The tree grows
        // again, so the note must be gone 90 frames later.
        Assert.Equal([true], Run("local isCut = Screens.isTreeCut Screens.isTreeCut = false mix(true) return isCut"));
        Step(90);
        Assert.Equal("", Note());
        // Another hero's soul fits none of its signs.
        Run("""
            for _, actor in pairs(CharacterManager.Inst:GetMyHeroActors()) do
              local one = Panels.Call('Panel_Battle', 'Hero', actor.Info.baseId)
              if one.job ~= hero.job then other = one end
            end
            mix(false)
            Panels.Call('Panel_Battle', 'OnSoul', { [0] = other.id, [1] = 0 })
            """);
        // The tree asks for the first hero's job, so the panel answers a soul of another job with
        // this text.
        Assert.Equal(Run("return require 'Game.Texts'('Battle.soulOther', { name = other.name })"), [Note()]);
        Assert.False(Find("Panel_Battle")!.Transform.Find("Cry")!.Object.ActiveSelf, "the stroke covers it");
        Step(90);
        // Its time ran out while the soul was on its way.
        Run("mix(false) call() Panels.Call('Panel_Battle', 'OnMix', { Tree = {} })");
        // An empty tree means that its time is up. With a soul still under way the note says that
        // it came too late, and names nobody.
        Step(30);
        Assert.Equal(Run("return require 'Game.Texts' 'Battle.treeLate'"), [Note()]);
        Stun();
        // A stun with no tree standing cuts nothing, so the mark stays false, and the new tree
        // begins without a note.
        Assert.Equal([false], Run("mix(true) return Screens.isTreeCut"));
        Assert.Equal("", Note());
        // Nobody of that job stands any more.
        hero.Info.hp = 0;
        Run($"mix(true) hero:Call(5301) Panels.Call('Panel_Battle', 'OnLife', {hero.GetId()})");
        // He had called his soul just before, but a fallen hero's call may not keep the panel
        // waiting for a sign.
        Assert.Equal([false], Run("return Panels.Call('Panel_Battle', 'IsSignAwaited')"));
        Run("Panels.Call('Panel_Battle', 'OnSoul', { [0] = other.id, [1] = 0 })");
        Assert.Equal(Run("return require 'Game.Texts' 'Battle.treeBare'"), [Note()]);
        // The tree ends while it lacked the fallen hero, so within two frames it counts as cut and
        // the note names him.
        Run("Panels.Call('Panel_Battle', 'OnMix', { Tree = {} })");
        Step(2);
        Assert.Equal([true], Run("return Screens.isTreeCut"));
        Assert.Contains(name, Note(), StringComparison.Ordinal);
        // The last foe falls while it grows.
        Assert.Equal([true], Run("mix(true) Screens.isTreeCut = false Panels.Call('Panel_Battle', 'OnEnd') return Screens.isTreeCut"));
        // Hands the mark on to the result panel, as the end of a battle would, to check that the
        // player reads the reason there.
        Run("""
            require 'Game.Tasks'.now = { Id = 7, CurNum = 0, ParamNum = 1 }
            LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_BattleResult', { isWon = true, zone = 9104, isTreeCut = Screens.isTreeCut } })
            """);
        Assert.Equal(Run("return require 'Game.Texts' 'Battle.treeCut'"), [Part<Label>("Panel_BattleResult", "Window/Time").Text]);

        static string Note() => Part<Label>("Panel_Battle", "Tree/Note").Text;

        void Step(int frames)
        {
            for (var i = 0; i < frames; i++) battle.Step();
        }

        // Puts buff 9 on the hero for one frame and takes it off for another, so the panel sees
        // both changes and the next stun counts as a new one.
        void Stun()
        {
            hero.AddBuff(9);
            Step(1);
            hero.RemoveBuff(9);
            Step(1);
        }
    }

    [Fact]
    public void Of_souls_that_light_one_sign_after_another_none_is_blamed()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        // More than three heroes are awaited because the script needs one each of the jobs 1, 2
        // and 4.
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } && CharacterManager.Inst.GetMyHeroActors().Count > 3);
        // The tree wants the jobs 1, 2, 4 and then four times 3, and show(n) lights the first n
        // signs. All three souls are called and their energy drops to 0, as in a pause. Then the
        // second comes out first. It doesn't fit sign 1, but the soul that does is still on its
        // way, so there must be no blame.
        Run("""
            Panels, first = require 'UI.Panels', {}
            for _, actor in pairs(CharacterManager.Inst:GetMyHeroActors()) do
              local hero = Panels.Call('Panel_Battle', 'Hero', actor.Info.baseId)
              hero:Charge(5301, 150, 150)
              first[hero.job] = first[hero.job] or hero
            end
            -- Called in a pause, their energy falls at once, but a later one is out first.
            souls = { first[1], first[2], first[4] }
            function show(lit)
              local tree = {}
              for i, job in ipairs { 1, 2, 4, 3, 3, 3, 3 } do tree[i] = { Job = job, Enabled = i <= lit, BuffId = 0 } end
              Panels.Call('Panel_Battle', 'OnMix', { InstanceId_1 = 0, LeftTime = 8000, TotalTime = 8000, Tree = tree })
            end
            function out(i) Panels.Call('Panel_Battle', 'OnSoul', { [0] = souls[i].id, [1] = 0 }) end
            show(0)
            for _, hero in ipairs(souls) do hero:Call(5301) end
            for _, hero in ipairs(souls) do hero:Charge(5301, 0, 150) end
            out(2)
            """);
        Assert.Equal("", Note());
        // The second one is out and lights the next sign, while the third one comes.
        Run("out(1) show(1) out(3)");
        Assert.Equal("", Note());
        for (var i = 0; i < 45; i++) battle.Step();
        // After 45 frames no soul is on its way any more, and the tree still shows one lit sign.
        // The same third soul is now simply out of turn and is named.
        Run("out(3)");
        Assert.Equal(Run("return require 'Game.Texts'('Battle.soulOther', { name = souls[3].name })"), [Note()]);

        static string Note() => Part<Label>("Panel_Battle", "Tree/Note").Text;
    }

    [Fact]
    public void Whoever_wins_without_a_link_sees_it_before_he_has_to_wait()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => battle.Result != null);
        UI.Wait(60);
        // The waiting panel is there at once, but its shade stays off for the first 60 frames, so
        // the result can be seen. After 125 frames in all it must be on.
        for (var i = 0; i < 60; i++) battle.Step();
        Assert.False(Part<Image>("Panel_Wait", "Shade").Enabled);
        for (var i = 0; i < 65; i++) battle.Step();
        Assert.True(Part<Image>("Panel_Wait", "Shade").Enabled);
    }

    [Fact]
    public void After_the_last_blow_the_way_out_leads_by_the_result()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => battle.Result != null);
        Click("Panel_Battle", "Button_Close");
        // The two clicks lie 15 frames apart, so they count as separate wishes to leave. The
        // second has to open the result and no question.
        for (var i = 0; i < 15; i++) battle.Step();
        Click("Panel_Battle", "Button_Close");
        battle.Step();
        Assert.Equal((false, true), (Find("Panel_Ask") != null, Find("Panel_BattleResult") != null));
    }

    [Fact]
    public void Whoever_casts_all_that_lights_up_is_not_taken_for_idle()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        // The record of the ending appears in Lua when the battle is over. No key was pressed in
        // this battle, and it must still not be called idle.
        Until(battle, static () => Run("return require 'UI.Battle.Screens'.ending ~= nil")[0] is true);
        Assert.Equal([false], Run("return require 'UI.Battle.Screens'.ending.isIdle"));
    }

    [Fact]
    public void Whoever_waits_for_a_result_in_vain_can_go_home_by_key()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => BattleClientManager.CurDungeonMap != null);
        var (first, gate) = (BattleClientManager.CurDungeonMap, NET.Protocol!.Gate!);
        // Drops the request for the dungeon's result and passes on all else, so the battle ends in
        // the client while no answer ever comes.
        NET.Protocol.Gate = (id, request) =>
        {
            if (id != Message.IdGenerator.Id<Message.Client.Protocol.CGate.MSG_CG_DUNGEON_RESULT>.Value) gate(id, request);
        };
        Until(battle, () => battle.Result != null);
        for (var i = 0; i < 45; i++) battle.Step();
        ((NullWindow)Screen.Window).Next = static input => input.Set(Key.Escape, true);
        // A map that is another object than the first one shows that the client has gone on.
        // Checking for null alone would accept the old map.
        Until(battle, () => BattleClientManager.CurDungeonMap is { } next && next != first);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void From_the_result_the_next_battle_begins(bool byKey)
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => BattleClientManager.CurDungeonMap != null);
        var first = BattleClientManager.CurDungeonMap;
        Until(battle, () => Find("Panel_BattleResult") is { });
        // The seal is compared with the battle's own result, so the test holds for a victory and
        // for a defeat.
        Assert.Equal(battle.Result == DungeonResult.Success ? "胜" : "败", Part<Label>("Panel_BattleResult", "Window/Seal/Sign").Text);
        if (byKey) PressEscape(battle.Step);
        else Click("Panel_BattleResult", "Window/Button_Confirm");
        Until(battle, () => BattleClientManager.CurDungeonMap is { } next && next != first);
        Assert.Null(Find("Panel_BattleResult"));
    }

    [Fact]
    public void A_wish_to_fight_again_that_nobody_heard_can_be_told_again()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => BattleClientManager.CurDungeonMap != null);
        var first = BattleClientManager.CurDungeonMap;
        Until(battle, () => Find("Panel_BattleResult") is { });
        var gate = NET.Protocol!.Gate;
        // Swallows each message, so the first click on the button is sent but reaches nobody.
        NET.Protocol.Gate = static (_, _) => { };
        Click("Panel_BattleResult", "Window/Button_Again");
        for (var i = 0; i < 30; i++) battle.Step();
        NET.Protocol.Gate = gate;
        // The same button is clicked again after the gate is back. It has to send its wish anew,
        // so the first click may not have used it up.
        Click("Panel_BattleResult", "Window/Button_Again");
        Until(battle, () => BattleClientManager.CurDungeonMap is { } next && next != first);
        Assert.Null(Find("Panel_BattleResult"));
    }

    [Fact]
    public void A_kept_battle_plays_through_the_whole_client()
    {
        // Keep fights and writes the record first, because Replay resets the client before it
        // starts.
        Replay(Keep(out var fallen));
        Assert.Equal(5, Watch());
        // The text's key ends in the number of fallen heroes, so with one fallen it is
        // Battle.won1.
        Assert.Equal(Run($"return require 'Game.Texts' 'Battle.won{fallen}'"), [Part<Label>("Panel_BattleResult", "Window/Time").Text]);
        Click("Panel_BattleResult", "Window/Button_Again");
        FrameLoop.Step(ClientBattle.Frame);
        // The second showing must bring all five heroes again, which it wouldn't if something of
        // the first were left over.
        Assert.Equal(5, Watch());
        PressEscape(static () => FrameLoop.Step(ClientBattle.Frame));
        // Gives the zone time to load, since leaving the replay takes many frames.
        for (var i = 0; i < 300; i++) FrameLoop.Step(ClientBattle.Frame);
        Assert.True(FrameworkManager.Inst.IsZoneFramework());
        Assert.False(VideoManager.Inst.IsPlayVideo());
    }

    [Fact]
    public void The_entrance_with_which_a_record_ends_is_seen_before_the_result()
    {
        const int boss = 1105;
        Tables.Load(EmptyWorld.Content);
        using (BareBattle bare = new(9101, 7) { HasPlot = false })
        {
            // Recording is switched on before Start, so that the record holds the battle from its
            // beginning.
            BattleClientManager.Inst.IsRecorded = true;
            bare.Start();
            while (!bare.Dungeon!.MonsterList.Values.Any(static monster => monster.MonsterModel.Id == boss)) bare.Step(ClientBattle.Frame);
            // As his last words would.
            bare.Dungeon.Stop(DungeonResult.Success);
            // One more step after Stop lets the result into the record, while the boss has only
            // just entered.
            bare.Step(ClientBattle.Frame);
        }
        Replay(KeptBattles.Paths().Single());
        // Returns when the result panel is visible. The boss's entrance must be over by then, in
        // his own state and for the camera.
        Watch();
        Assert.False(CharacterManager.Inst.ActorList.Values.Single(static actor => actor.Info.baseId == boss).Info.isBorning);
        Assert.False(CameraController.Inst.BattleCamera.IsPlayingCameraAnim());
    }

    [Theory]
    // Before the kept battle has asked for its map, and after.
    [InlineData(5)]
    [InlineData(17)]
    public void Whoever_opens_a_kept_battle_but_then_fights_is_left_alone_by_it(int frames)
    {
        var kept = Keep(out _);
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => BattleClientManager.CurDungeonMap != null);
        var first = BattleClientManager.CurDungeonMap;
        // Opens the record in the middle of a running battle. The frames that follow let it get as
        // far as the case wants, and then a new battle is asked for.
        VideoManager.Inst.ReadVideoFile(kept);
        for (var i = 0; i < frames; i++) battle.Step();
        EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, 9002);
        Until(battle, () => BattleClientManager.CurDungeonMap is { } next && next != first);
        // The new map alone doesn't prove enough: it could belong to the replay, so that must have
        // ended too.
        Assert.False(VideoManager.Inst.IsPlayVideo());
    }

    [Fact]
    public void A_battle_left_before_its_scene_came_takes_no_message_of_the_next_map()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => BattleClientManager.CurDungeonMap != null);
        EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, 9002);
        // A single frame starts the local server for the new battle but is too short for its
        // scene, and that is the moment to leave.
        battle.Step();
        Assert.True(LocalServer.Inst.IsStart);
        LoadingManager.Inst.StartLoading(new() { MapId = 1001 });
        Until(battle, () => FrameworkManager.Inst.IsZoneFramework());
        // A server still running in the zone could send the battle's messages to the wrong map.
        Assert.False(LocalServer.Inst.IsStart);
    }

    [Fact]
    public void A_random_hand_plays_ten_battles_without_harm()
    {
        ClientSoak soak = new(1);
        soak.Run(10);
        // The faults come first, so that a failure shows them and not merely a wrong count of
        // battles.
        Assert.Empty(soak.Faults);
        Assert.Equal(10, soak.Battles);
    }

    /// <returns>The file of a battle that was fought to its end, with which one hero falls.</returns>
    static string Keep(out int fallen)
    {
        Tables.Load(EmptyWorld.Content);
        using BareBattle bare = new(9002, 7);
        // Must be set before Start, or the beginning of the battle would be missing from the file.
        BattleClientManager.Inst.IsRecorded = true;
        bare.Start();
        var heroes = bare.Dungeon!.HeroList.Values;
        // Once the battle is decided, the first hero loses his full health at each step until the
        // result is in. The outcome is settled by then, so his fall changes the count of the
        // fallen but not who wins.
        for (; bare.Result == null; bare.Step(ClientBattle.Frame))
            if (bare.Dungeon.IsDecided) heroes.First().UpdateHp(DamageType.Skill, -heroes.First().GetMaxHp(), null);
        fallen = heroes.Count(hero => hero.IsDead);
        // Single throws unless there is exactly one record, so each test needs its own empty data
        // folder.
        return KeptBattles.Paths().Single();
    }

    static void Replay(string kept)
    {
        // Whatever the recording left in the static managers is cleared first, then the client is
        // prepared afresh and started on the file, without drawing.
        ClientRun.Reset();
        Setup.Prepare();
        App.IsDrawn = false;
        ZoneStart.Replay(kept);
    }

    /// <returns>How many heroes were seen.</returns>
    static int Watch()
    {
        var heroes = 0;
        // Allows 100 seconds of frames. The assertion within the loop makes a replay that never
        // reaches its result fail instead of running for ever.
        for (var left = 100 / ClientBattle.Frame; Find("Panel_BattleResult") == null; left--)
        {
            Assert.True(left > 0);
            FrameLoop.Step(ClientBattle.Frame);
            // Keeps the highest number seen at once, because heroes appear one after another and
            // may be gone again at the end.
            heroes = Math.Max(heroes, CharacterManager.Inst.GetMyHeroActors().Count);
            // A replay has no controls, so the battle panel may not show at any frame.
            Assert.Null(Find("Panel_Battle"));
        }
        return heroes;
    }

    // A last one of the battle isn't meant for the result that has just come.
    static void PressEscape(Action step)
    {
        // Escape is pressed at frame 2 and at frame 38. The first press comes too soon after the
        // result and must be ignored, so the panel has to stand through frame 37. The second one
        // may close it. Neither may quit the game or raise a question.
        for (var i = 0; i < 40; i++)
        {
            ((NullWindow)Screen.Window).Next = input => input.Set(Key.Escape, i is 2 or 38);
            step();
            Assert.False(App.IsQuitting || Find("Panel_Ask") != null);
            Assert.True(i >= 38 || Find("Panel_BattleResult") != null);
        }
    }

    static object?[] Run(string script) => LuaManager.GetMainState()!.DoText(script, "test");

    /// <summary>
    /// Asks before the first step, so a condition that already holds costs no frame, and then once
    /// after each step. It gives up after 200 seconds of battle, and a condition with side effects
    /// runs just as often as it is asked.
    /// </summary>
    static void Until(ClientBattle battle, Func<bool> holds)
    {
        for (var left = 200 / ClientBattle.Frame; !holds(); left--)
        {
            Assert.True(left > 0);
            battle.Step();
        }
    }

    /// <summary>
    /// Null means that the panel is either missing or hidden, so tests can use it for both opening
    /// and closing.
    /// </summary>
    static SceneObject? Find(string panel) => Objects.FindComponents<Panel_Lua>(false).Find(found => found.Name == panel && found.IsVisible()).OrNull()?.Object;

    static void Click(string panel, string path)
    {
        // Calls the handler directly, without a pointer, so a click works here even where another
        // panel lies on top.
        var listener = Part<UIEventListener>(panel, path);
        listener.onClick!(listener.Object);
    }

    static T Part<T>(string panel, string path) where T : Component => Find(panel)!.Transform.Find(path)!.Object.Get<T>()!;
}
