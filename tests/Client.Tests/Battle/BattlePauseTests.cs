/*
 * Plays battles together with their panels and checks what a pause, a dialog, a hint or a question
 * holds up and what goes on meanwhile. A test builds a ClientBattle from a dungeon id and a seed,
 * steps it until the wanted moment and then looks at it from three sides: the panels through Find,
 * Click and Part, the Lua scripts through Run, and the simulation through
 * BattleClientManager.Inst. Globals that one Run sets in Lua are used by later ones in the same
 * test, so the order of these calls matters.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Battle;
using CustomEventSystem;
using Runner;
using ZoneServerLib;

namespace Client.Tests;

/// <summary>Whatever holds a battle up: words, hints, questions, a pause.</summary>
public sealed class BattlePauseTests : BattleTest
{
    [Fact]
    public void A_hint_waits_for_its_sign_while_the_battle_goes_on_and_then_answers_only_to_its_keys()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        // Takes whole frames until the seconds are used up, so it may run slightly longer than
        // asked.
        void Step(float seconds)
        {
            for (var left = seconds; left > 0; left -= ClientBattle.Frame) battle.Step();
        }
        // The team's buttons must be there with their second disc shown, since the script below
        // takes hold of one of them.
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } team && team.Child(0).Find("Disc2")!.Object.ActiveSelf);
        // The names are global on purpose: own, press and cast are used by the calls of Run
        // further down. The task has 0 of 1 done, and the hero starts out fighting as a soul.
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
        Assert.True(BattleClientManager.Inst.IsBattlePause());
        // Gives the hint time to let go of the battle again, which is checked below.
        Step(2);
        // Others strike meanwhile, which is no answer to words that nobody has read.
        Run("require 'Game.News'.Tell('Cast', 1) cast = nil");
        Assert.False(BattleClientManager.Inst.IsBattlePause());
        // Ends the soul's fight, charges the skills and lets the hero use them. That is the sign
        // the hint has waited for, and it pauses the battle again.
        Run("own:FightAsSoul(false) for id in pairs(own.skills) do own:Charge(id, 0) BattleGuideManager.Inst:DoSkill(own.id, id) end");
        Until(battle, () => BattleClientManager.Inst.IsBattlePause());
        EventManager.Dispatch(EventConst.OPEN_UI, "Panel_Ask");
        // Even the right keys do nothing while the question is open, so cast is still nil.
        Assert.Equal([null], Run("press(true) return cast"));
        EventManager.Dispatch(EventConst.CLOSE_UI, "Panel_Ask");
        // Whoever is shown how to call a soul learns its keys.
        Assert.Equal([null], Run("press(false) return cast"));
        Assert.Equal([true], Run("press(true) return own.skills[cast].isSoul and Guide.id == nil"));
        // Nor is he taught again what he has just done.
        EventManager.Dispatch(EventConst.START_GUIDE, 463);
        Assert.Equal([null], Run("return Guide.id"));

        EventManager.Dispatch(EventConst.START_GUIDE, 462);
        Step(1);
        RectTransform guide = (RectTransform)Find("Panel_Guide")!.Transform, frame = (RectTransform)guide.Find("Frame")!;
        // The lower edge of the frame must not lie below that of the panel, with heights measured
        // from the middle. In a panel 720 high, a frame 200 high may stand at -260 at the lowest:
        // -260 - 100 = -360.
        Assert.True(frame.AnchoredPosition.Y - frame.SizeDelta.Y / 2 >= -guide.Size.Y / 2);
    }

    [Fact]
    public void Nobody_casts_while_somebody_speaks()
    {
        using ClientBattle battle = new(9101, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_BattleDialog") != null && BattleClientManager.Inst.IsBattlePause());
        // The skills are charged first and all five keys are pressed, so that neither an empty
        // skill nor a wrong key is the reason why cast stays nil.
        Assert.Equal([null], Run("""
            local own, cast = require 'UI.Panels'.Call('Panel_Battle', 'Hero', PLAYER.CurrentActor.Info.baseId)
            for id in pairs(own.skills) do own:Charge(id, 1, 1) end
            require 'Game.News'.On('Cast', function(skill) cast = skill end)
            for key = 1, 5 do require 'UI.Panels'.Call('Panel_Battle', 'OnKey', 'Digit' .. key, false) end
            return cast
            """));
    }

    [Fact]
    public void Whoever_gives_up_while_somebody_speaks_is_led_no_further()
    {
        using Platform.Tests.Logged log = new();
        using ClientBattle battle = new(9101, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_BattleDialog") != null && BattleClientManager.Inst.IsBattlePause());
        // The battle is given up first and the dialog ended afterwards. An open task is set, so
        // that a guide would have something to teach if the end of the dialog still led on to one.
        Run("""
            require 'Game.Tasks'.now = { Id = 1, CurNum = 0, ParamNum = 1 }
            LuaEventManager.Dispatch(Event.REQ_SOLO_DUNGEON_STOP)
            require 'UI.Battle.Screens'.EndDialog()
            """);
        Assert.Equal([null], Run("return require 'Game.Guide'.id"));
        Assert.Empty(log.Faults);
    }

    [Theory]
    [InlineData("Confirm", false)]
    [InlineData("Close", true)]
    public void Whoever_fights_on_after_all_ends_his_pause_and_whoever_takes_the_question_back_does_not(string answer, bool isPaused)
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => CharacterManager.Inst.ActorList.Values.Any(actor => actor is MonsterActor monster && monster.IsCreatedModel()));
        BattleGuideManager.Inst.PauseBattle(true);
        // Closing the battle panel does not leave the battle at once but asks in Panel_Ask, which
        // gets 30 frames to appear.
        Run("require 'UI.Panels'.Call('Panel_Battle', 'Close')");
        for (var i = 0; i < 30; i++) battle.Step();
        // Calls the button's own handler, Confirm for fighting on and Close for taking the
        // question back.
        UIEventListener.Get(UI.GetButtonElement(UIManager.Inst.GetPanel("Panel_Ask")!.Transform)[answer].Object).onClick!(null!);
        battle.Step();
        Assert.Equal(isPaused, UIManager.Inst.GetPanel("Panel_Battle")!.Transform.Find("Pause")!.Object.Get<Toggle>()!.IsOn);
    }

    [Fact]
    public void In_a_pause_nobody_makes_room_for_others()
    {
        using ClientBattle battle = new(9103, 1, static (_, _) => { });
        void Step(float seconds)
        {
            for (var left = seconds; left > 0; left -= ClientBattle.Frame) battle.Step();
        }
        // Five pauses at different moments of one battle, so that the fighters are caught in
        // different positions.
        for (var pause = 0; pause < 5; pause++)
        {
            Until(battle, () => battle.Result != null || CharacterManager.Inst.GetMyHeroActors().Count > 0);
            Step(3);
            BattleGuideManager.Inst.PauseBattle(true);
            // A cast that has begun goes to its end.
            Step(2);
            // Taken only after two seconds of pause, when casts that were under way have ended;
            // their movement would otherwise count as making room.
            var before = Asides();
            Step(3);
            Assert.Equal(before, Asides());
            BattleGuideManager.Inst.PauseBattle(false);
        }

        static List<Vector2> Asides() => [.. CharacterManager.Inst.ActorList.Values.Where(static actor => actor != null).Select(static actor => actor.Place.aside)];
    }

    [Fact]
    public void Whoever_walks_while_somebody_speaks_goes_round_all_others_and_they_stand_still()
    {
        using ClientBattle battle = new(9101, 7, static (_, _) => { });
        Listen(battle, 1.6f);
        Click("Panel_BattleDialog", "Area_Confirm");
        battle.Step();
        Until(battle, () => Find("Panel_BattleDialog") != null);
        // Where each fighter stands as the second dialog opens; those who do not walk must still
        // be there at the end.
        var places = Fighters().ToDictionary(static one => one, static one => one.Place.aside);
        HashSet<Actor> walkers = [];
        // The smallest gap seen between a walker and anybody else: the distance of their centres
        // less both radii. Centres 1.5 apart with radii 0.6 and 0.5 leave 0.4, and a value below 0
        // means that they overlap.
        var air = float.MaxValue;
        for (var i = 0; i < 90; i++)
        {
            battle.Step();
            foreach (var one in Fighters().Where(static one => one.FsmManager!.CurFsmState is { FsmStateType: FsmStateType.RUN_IN_BATTLE, IsEnd: false }))
            {
                walkers.Add(one);
                air = Math.Min(air, Fighters().Where(other => other != one).Min(other => Vector2.Distance(one.Place.At, other.Place.At) - one.Radius - other.Radius));
            }
        }
        // With no walker the gap would keep its starting value and the next assertion would pass
        // without having checked anything.
        Assert.NotEmpty(walkers);
        Assert.True(air > 0, $"{air}");
        Assert.All(places, one => Assert.True(walkers.Contains(one.Key) || one.Key.Place.aside == one.Value));

        // Read anew at each call, so fighters who die or appear meanwhile are taken into account.
        // A walker needs at least one other fighter, as Min throws on an empty sequence.
        static IEnumerable<Actor> Fighters() => CharacterManager.Inst.ActorList.Values.OfType<Actor>().Where(static one => one != null && one.Info.isBattleMode && !one.Info.IsDead && one.Object.ActiveInHierarchy);
    }

    [Fact]
    public void A_touch_that_was_on_its_way_closes_no_words_that_are_new()
    {
        using ClientBattle battle = new(9101, 7, static (_, _) => { });
        // After 1.3 seconds a click comes too early and a dialog still stands; ten frames later
        // the same click closes it. A change to that waiting time has to be matched here.
        Listen(battle, 1.3f);
        Click("Panel_BattleDialog", "Area_Confirm");
        battle.Step();
        Assert.NotNull(Find("Panel_BattleDialog"));
        for (var i = 0; i < 10; i++) battle.Step();
        Click("Panel_BattleDialog", "Area_Confirm");
        battle.Step();
        Assert.Null(Find("Panel_BattleDialog"));
    }

    /// <summary>Until somebody has spoken for so long whose words are new.</summary>
    static void Listen(ClientBattle battle, float seconds)
    {
        Until(battle, () => Find("Panel_Battle") != null);
        // Has to come between the battle panel and the dialog: the words must count as new by the
        // time they open.
        Run("require 'UI.Battle.Screens'.isKnown = false");
        Until(battle, () => Find("Panel_BattleDialog") != null);
        for (var left = seconds; left > 0; left -= ClientBattle.Frame) battle.Step();
    }

    [Fact]
    public void In_a_pause_a_warning_waits_with_its_blow()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => CharacterManager.Inst.ActorList.Values.Any(actor => actor is MonsterActor monster && monster.IsCreatedModel()));
        Warn();
        for (var i = 0; i < 12; i++) battle.Step();
        var filled = Filled()!.Value;
        BattleGuideManager.Inst.PauseBattle(true);
        for (var i = 0; i < 60; i++) battle.Step();
        // Sixty paused frames may move the filling by no more than 0.04; unpaused, half as many
        // are enough to end the warning.
        Assert.Equal(filled, Filled()!.Value, 0.04f);
        BattleGuideManager.Inst.PauseBattle(false);
        for (var i = 0; i < 12; i++) battle.Step();
        // 24 frames have now passed outside the pause. The circle is gone after 30, so about 24 /
        // 30 = 0.8 should be filled.
        Assert.InRange(Filled()!.Value, 0.7f, 0.9f);
        for (var i = 0; i < 6; i++) battle.Step();
        Assert.Null(Filled());

        // Tables may leave its end to the blow.
        Warn();
        // With this delay the circle must outlast the 45 unpaused frames below, although the first
        // one was gone after 30.
        Circle()!.delay = -1;
        BattleGuideManager.Inst.PauseBattle(true);
        for (var i = 0; i < 45; i++) battle.Step();
        BattleGuideManager.Inst.PauseBattle(false);
        for (var i = 0; i < 45; i++) battle.Step();
        Assert.NotNull(Circle());

        static void Warn() => CharacterManager.Inst.ActorList.Values.OfType<MonsterActor>().First().SkillAlarm(0, 7143, 0, 0, 0, 0, 0);
        static RecycleObjectComponent? Circle() => Objects.FindComponents<RecycleObjectComponent>().Find(static one => one.key.EndsWith("range_circle", StringComparison.Ordinal));

        // Null means that there is no circle, and so that the warning is over. Otherwise the
        // filling is read from the property block of its renderer.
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
    public void A_stunned_foe_who_was_shown_ahead_of_his_place_is_put_there_in_a_pause_without_a_turn()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        MonsterActor? foe = null;
        Until(battle, () => (foe = CharacterManager.Inst.ActorList.Values.OfType<MonsterActor>().FirstOrDefault(HasWalked)) != null);
        // The stun keeps him from walking, so he cannot reach his place by himself.
        foe!.AddBuff(DataListManager.Inst.GetDataList("Buff")!.AllData.Values.First(static row => row.GetInt("BuffType") == (int)BuffType.Dizzy).ID);
        var place = BattleClientManager.CurDungeonMap!.GetFieldObject(foe.GetId())!.Position;
        var look = foe.lookAngle;
        // SinCos gives the sine first, so an angle of 0 points along y and one of 90 along x. At
        // 90 degrees he is shown 0.8 further in x than the simulation has him.
        var (x, y) = MathF.SinCos(look * MathF.PI / 180);
        (foe.Position.x, foe.Position.y) = (place.x + x * 0.8f, place.y + y * 0.8f);
        BattleGuideManager.Inst.PauseBattle(true);
        for (var i = 0; i < 30; i++) battle.Step();
        Assert.Equal(0, Vec2.GetDistance(place, foe.Position), 0.1f);
        // His place lies behind him, so walking there would turn him round. The unchanged angle
        // shows that he was put there instead.
        Assert.Equal(look, foe.lookAngle, 1f);

        // Somebody who is able to move and now stands idle with no other state waiting.
        static bool HasWalked(MonsterActor one) => one.Info.speed > 0 && one.FsmManager is { CurFsmState.FsmStateType: FsmStateType.IDLE, NextStateType: FsmStateType.BASE };
    }

    [Fact]
    public void A_guided_battle_is_led_by_its_plot_to_its_last_dialog()
    {
        List<string> plot = [];
        using ClientBattle battle = new(9003, 1, static (_, _) => { });
        Until(battle, () => BattleClientManager.CurDungeonMap != null);
        EventManager.AddListener(EventConst.START_GUIDE, id => plot.Add($"guide {id}"));
        // Closes one dialog after another and notes in between which guides begin, so that the
        // list shows the order of both.
        while (plot.LastOrDefault() != "dialog 3")
        {
            Until(battle, () => Find("Panel_BattleDialog") is { } && BattleClientManager.Inst.IsBattlePause());
            plot.Add("dialog " + (plot.Count(line => line.StartsWith("dialog", StringComparison.Ordinal)) + 1));
            // The player cannot lift the dialog's pause with the toggle of the battle panel.
            Assert.False(Part<Toggle>("Panel_Battle", "Pause").Interactable);
            // Somebody may walk meanwhile, but nobody fights.
            var hurt = BattleClientManager.CurDungeonMap!.MonsterList.Values.Sum(monster => monster.GetHp());
            for (var i = 0; i < 30; i++) battle.Step();
            Assert.Equal(hurt, BattleClientManager.CurDungeonMap.MonsterList.Values.Sum(monster => monster.GetHp()));
            Click("Panel_BattleDialog", "Area_Confirm");
            battle.Step();
            Assert.False(BattleClientManager.Inst.IsBattlePause());
        }
        Assert.Equal(["dialog 1", "guide 1", "dialog 2", "dialog 3"], plot);
        Assert.Equal(DungeonResult.Success, battle.Result);
    }

    [Fact]
    public void Dialogs_wait_for_each_other_and_one_that_fails_sets_the_battle_free()
    {
        using ClientBattle battle = new(9003, 1, static (_, _) => { });
        Until(battle, () => Find("Panel_BattleDialog") is { });
        // Sent while the first dialog is still open, so it has to wait its turn.
        EventManager.Dispatch(EventConst.SHOW_DUNGEON_DIALOG, 2);
        const bool unreadable = true;
        // A truth value in place of a dialog's number: this one fails when its turn comes, after
        // the other two.
        EventManager.Dispatch(EventConst.SHOW_DUNGEON_DIALOG, unreadable);
        Read();
        Assert.NotNull(Find("Panel_BattleDialog"));
        Assert.True(BattleClientManager.Inst.IsBattlePause());
        // Closes the second dialog. The unreadable one comes next and must neither show a panel
        // nor leave the battle paused and the toggle locked.
        Read();
        Assert.Null(Find("Panel_BattleDialog"));
        Assert.False(BattleClientManager.Inst.IsBattlePause());
        Assert.True(Part<Toggle>("Panel_Battle", "Pause").Interactable);

        void Read()
        {
            // Lets the words stand for a while, so that the click is not taken for one that was
            // meant for earlier words.
            for (var i = 0; i < 20; i++) battle.Step();
            Click("Panel_BattleDialog", "Area_Confirm");
        }
    }

    [Fact]
    public void Escape_leads_on_through_a_battle_and_never_out_of_the_game()
    {
        List<string> seen = [];
        using ClientBattle battle = new(9101, 7, static (_, _) => { });
        // The condition also acts: it runs at each step and presses Escape in even frames and
        // releases it in odd ones, so that the key keeps being struck anew.
        Until(battle, () =>
        {
            ((NullWindow)Screen.Window).Next = static input => input.Set(Key.Escape, Time.FrameCount % 2 == 0);
            var top = PanelKeys.Topmost().OrNull()?.panelKey ?? "";
            // Only changes of the topmost panel are noted, so two entries of the dialog mean that
            // it came to the top twice.
            if (seen.LastOrDefault() != top) seen.Add(top);
            Assert.True(top != UIPanelName.PANEL_QUIT, string.Join(' ', seen));
            return seen.Count(static name => name == "Panel_BattleDialog") == 2 && top == "Panel_Battle";
        });
        // Shows that Escape was already being pressed while the battle was loading.
        Assert.Contains(UIPanelName.PANEL_LOADING, seen);
    }

    [Fact]
    public void Where_the_story_has_won_words_go_by_themselves()
    {
        using ClientBattle battle = new(9101, 7, static (_, _) => { });
        // The tasks are known and none is left, which is how a finished story looks to the dialog.
        Run("Tasks = require 'Game.Tasks' Tasks.isKnown, Tasks.now = true, nil");
        Until(battle, () => Find("Panel_BattleDialog") != null);
        // The words must still be shown for 15 frames; only after that may they go, and no click
        // follows.
        for (var i = 0; i < 15; i++) battle.Step();
        Assert.NotNull(Find("Panel_BattleDialog"));
        Until(battle, () => Find("Panel_BattleDialog") == null && !BattleClientManager.Inst.IsBattlePause());
    }
}
