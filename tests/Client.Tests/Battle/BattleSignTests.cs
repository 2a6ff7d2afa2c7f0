using System.Collections.Generic;
using System.IO;
using System.Linq;
using Battle;
using CustomEventSystem;
using Runner;

namespace Client.Tests;

/// <summary>What a battle's screen shows: the signs of skills, the tree of a combined one, clock and cries.</summary>
public sealed class BattleSignTests : BattleTest
{
    [Fact]
    public void Towards_the_end_the_clock_counts_down_in_red()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        var table = File.ReadAllText(Path.Combine(EmptyWorld.Content, "XML/Client/Dungeon.xml"));
        DataListManager.Inst.Parse("", table.Replace("AlarmTime=\"150\"", "AlarmTime=\"2\"", StringComparison.Ordinal));
        List<(string, Color)> told = [];
        Until(battle, () =>
        {
            if (Find("Panel_Battle") == null) return false;
            var clock = Part<Label>("Panel_Battle", "Clock");
            if (told.LastOrDefault() != (clock.Text, clock.Color)) told.Add((clock.Text, clock.Color));
            return told.Count == 4;
        });
        Color ink = Color.Parse("2A2421"), red = Color.Parse("C4361F");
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
        var words = Run("local say = require 'Game.Texts' return say 'Battle.rage211', say 'Battle.call'");
        Until(battle, () =>
        {
            var panel = Find("Panel_Battle")!;
            var cry = panel.Transform.Find("Cry")!;
            var word = cry.Find("Text")!.Object.Get<Label>()!.Text;
            if (cry.Object.ActiveSelf && words.Contains(word) && !word.Equals(cries.LastOrDefault())) cries.Add(word);
            // Each entrance and each fall, once the signs had time to go.
            shot = Camera.Main!.Object.GetInParents<MonsterActor>() != null ? shot + ClientBattle.Frame : 0;
            if (shot > .5f) before.Add(panel.Transform.Find("Team")!.Object.Get<CanvasGroup>()!.Alpha);
            return battle.Result != null;
        });
        Assert.Equal(words, cries);
        Assert.NotEmpty(before);
        Assert.All(before, static alpha => Assert.Equal(0, alpha));
    }

    [Fact]
    public void A_charged_skill_wears_the_colour_of_its_ring()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } team && team.Child(0).Find("Disc2")!.Object.ActiveSelf);
        var disc = Find("Panel_Battle")!.Transform.Find("Team")!.Child(0).Find("Disc2")!;
        Assert.Equal(("镇", Color.Parse("E0A024")), (disc.Find("Sign")!.Object.Get<Label>()!.Text, disc.Find("Ring")!.Object.Get<Image>()!.Color));
    }

    [Fact]
    public void A_skill_that_was_called_rests_until_it_was_cast()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } team && team.Child(0).Find("Disc2")!.Object.ActiveSelf);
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
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } && CharacterManager.Inst.GetMyHeroActors().Count > 0);
        var hero = CharacterManager.Inst.GetMyHeroActors().Values.First(actor => actor != null)!;
        LuaManager.GetMainState()!.DoText($$"""
            hero = require 'UI.Panels'.Call('Panel_Battle', 'Hero', {{hero.Info.baseId}})
            for _, skill in ipairs { 5101, 5301, 6111 } do hero:Charge(skill, 150, 150) end
            """, "test");
        Assert.Equal("5101 5301 6111", Lit());
        hero.AddBuff(210);
        Assert.Equal("6111", Lit());
        hero.AddBuff(9);
        Assert.Equal("", Lit());
        hero.RemoveBuff(210);
        hero.RemoveBuff(9);
        Assert.Equal("5101 5301 6111", Lit());

        string Lit()
        {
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
        LuaManager.GetMainState()!.DoText("cast = {} require 'Net.Messages'.Send = function(_, record) cast[record.SkillId] = true end", "test");
        Assert.False(IsCast());
        Until(battle, () => CharacterManager.Inst.IsHaveEnemy(hero));
        Assert.True(IsCast());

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
        Run("""
            require 'Game.Tasks'.now = { Id = 1, CurNum = 0, ParamNum = 1 }
            own = require 'UI.Panels'.Call('Panel_Battle', 'Hero', PLAYER.CurrentActor.Info.baseId)
            for id in pairs(own.skills) do BattleGuideManager.Inst:DoSkill(own.id, id) end
            """);
        for (var i = 0; i < 10; i++) battle.Step();
        Assert.Equal([false], Run("return own:Lowest(false) ~= nil"));
        EventManager.Dispatch(EventConst.START_GUIDE, 461);
        for (var i = 0; i < 10; i++) battle.Step();
        Assert.Equal([true], Run("return own:Lowest(false) ~= nil"));
    }

    [Fact]
    public void Whoever_lets_his_heroes_fight_by_themselves_finds_it_so_after_a_restart_but_no_newcomer_does()
    {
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
            Assert.Equal(run == 1, auto.IsOn);
            auto.IsOn = true;
            // The second half of a double click.
            if (run == 0) auto.IsOn = false;
            Assert.True(auto.IsOn);
        }
    }

    [Fact]
    public void How_a_tree_grows_is_told_once_a_soul_can_make_it_grow_and_until_then_the_battle_goes_on()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 });
        Run("""
            require 'Game.Tasks'.now = { Id = 7, CurNum = 0, ParamNum = 1 }
            local panels, tree = require 'UI.Panels', {}
            hero = panels.Call('Panel_Battle', 'Hero', PLAYER.CurrentActor.Info.baseId)
            for i = 1, 7 do tree[i] = { Job = hero.job, Enabled = false, BuffId = 0 } end
            panels.Call('Panel_Battle', 'OnMix', { InstanceId_1 = 0, LeftTime = 8000, TotalTime = 8000, Tree = tree })
            """);
        for (var i = 0; i < 10; i++)
        {
            battle.Step();
            Assert.False(BattleClientManager.Inst.IsBattlePause());
        }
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
        var name = (string)Run("mix(false) call() return hero.name")[0]!;
        Step(45);
        // By now his sign would be lit.
        Stun();
        Assert.Equal("", Note());
        Run("call()");
        Stun();
        Assert.Contains(name, Note(), StringComparison.Ordinal);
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
        Assert.Equal(Run("return require 'Game.Texts'('Battle.soulOther', { name = other.name })"), [Note()]);
        Assert.False(Find("Panel_Battle")!.Transform.Find("Cry")!.Object.ActiveSelf, "the stroke covers it");
        Step(90);
        // Its time ran out while the soul was on its way.
        Run("mix(false) call() Panels.Call('Panel_Battle', 'OnMix', { Tree = {} })");
        Step(30);
        Assert.Equal(Run("return require 'Game.Texts' 'Battle.treeLate'"), [Note()]);
        Stun();
        Assert.Equal([false], Run("mix(true) return Screens.isTreeCut"));
        Assert.Equal("", Note());
        // Nobody of that job stands any more.
        hero.Info.hp = 0;
        Run($"mix(true) hero:Call(5301) Panels.Call('Panel_Battle', 'OnLife', {hero.GetId()})");
        Assert.Equal([false], Run("return Panels.Call('Panel_Battle', 'IsSignAwaited')"));
        Run("Panels.Call('Panel_Battle', 'OnSoul', { [0] = other.id, [1] = 0 })");
        Assert.Equal(Run("return require 'Game.Texts' 'Battle.treeBare'"), [Note()]);
        Run("Panels.Call('Panel_Battle', 'OnMix', { Tree = {} })");
        Step(2);
        Assert.Equal([true], Run("return Screens.isTreeCut"));
        Assert.Contains(name, Note(), StringComparison.Ordinal);
        // The last foe falls while it grows.
        Assert.Equal([true], Run("mix(true) Screens.isTreeCut = false Panels.Call('Panel_Battle', 'OnEnd') return Screens.isTreeCut"));
        Run("""
            require 'Game.Tasks'.now = { Id = 7, CurNum = 0, ParamNum = 1 }
            LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_BattleResult', { isWon = true, zone = 9104, isTreeCut = Screens.isTreeCut } })
            """);
        Assert.Equal(Run("return require 'Game.Texts' 'Battle.treeCut'"), [Part<Label>("Panel_BattleResult", "Window/Time").Text]);

        void Step(int frames)
        {
            for (var i = 0; i < frames; i++) battle.Step();
        }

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
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } && CharacterManager.Inst.GetMyHeroActors().Count > 3);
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
        Run("out(3)");
        Assert.Equal(Run("return require 'Game.Texts'('Battle.soulOther', { name = souls[3].name })"), [Note()]);
    }

    static string Note() => Part<Label>("Panel_Battle", "Tree/Note").Text;
}
