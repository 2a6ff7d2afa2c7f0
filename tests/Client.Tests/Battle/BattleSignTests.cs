/*
 * Checks what Panel_Battle shows and allows during a live battle, partly by reading labels, images
 * and toggles, partly by Lua run in the client's main state. Until brings the battle to a moment,
 * then a script, a buff or an event forces the case, and a few steps let the panel follow. The
 * tests of trees start with BeginWithTrees, which defines Lua globals for the five heroes and for
 * show, call, out, light and fall. These drive the panel directly, without the simulation taking
 * part, so they must be defined before any other script of such a test. Note reads what the panel
 * says of the tree, and Say fetches the text expected.
 */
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
        // The alarm is moved from 150 to 2 so that the test needn't wait for it. If the table no
        // longer holds exactly this text, nothing is replaced and no red clock comes in time.
        DataListManager.Inst.Parse("", table.Replace("AlarmTime=\"150\"", "AlarmTime=\"2\"", StringComparison.Ordinal));
        List<(string, Color)> told = [];
        Until(battle, () =>
        {
            if (Find("Panel_Battle") == null) return false;
            var clock = Part<Label>("Panel_Battle", "Clock");
            // Only changes of text or colour are kept, so many frames of one second give a single
            // entry.
            if (told.LastOrDefault() != (clock.Text, clock.Color)) told.Add((clock.Text, clock.Color));
            return told.Count == 4;
        });
        Color ink = Color.Parse("2A2421"), red = Color.Parse("C4361F");
        // The clock counts up to the alarm and then shows what is left: after 2 of 180 seconds
        // that is 178, or 02:58.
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
        // The two cries in the order in which they must be heard. Other cries are passed over
        // below.
        var words = Run("local say = require 'Game.Texts' return say 'Battle.rage211', say 'Battle.call'");
        Until(battle, () =>
        {
            var panel = Find("Panel_Battle")!;
            var cry = panel.Transform.Find("Cry")!;
            var word = cry.Find("Text")!.Object.Get<Label>()!.Text;
            if (cry.Object.ActiveSelf && words.Contains(word) && !word.Equals(cries.LastOrDefault())) cries.Add(word);
            // Each entrance and each fall, once the signs had time to go.
            shot = Camera.Main!.Object.GetInParents<MonsterActor>() != null ? shot + ClientBattle.Frame : 0;
            // Sampled only after the camera has hung on a monster for more than half a second
            // without a break, as leaving him sets the time back to 0.
            if (shot > .5f) before.Add(panel.Transform.Find("Team")!.Object.Get<CanvasGroup>()!.Alpha);
            return battle.Result != null;
        });
        Assert.Equal(words, cries);
        // Needed because the check of all values would also pass on an empty list.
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
        // Any hero and any skill will do, so the last one of the loop is taken. Full energy makes
        // the skill ready; after Call the same full energy doesn't, until energy has dropped to 0
        // and risen again, which is how the sign learns of the cast. Lua evaluates the returned
        // values from left to right, so their order is that of the steps.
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
        // Here hero is a Lua global on purpose, since Lit runs later as a script of its own and
        // has to find it.
        LuaManager.GetMainState()!.DoText($$"""
            hero = require 'UI.Panels'.Call('Panel_Battle', 'Hero', {{hero.Info.baseId}})
            for _, skill in ipairs { 5101, 5301, 6111 } do hero:Charge(skill, 150, 150) end
            """, "test");
        Assert.Equal("5101 5301 6111", Lit());
        hero.AddBuff(210);
        Assert.Equal("6111", Lit());
        // Added while 210 still holds, so the empty answer stands for both buffs together.
        hero.AddBuff(9);
        Assert.Equal("", Lit());
        hero.RemoveBuff(210);
        hero.RemoveBuff(9);
        // Nothing was charged again, so the energy must have outlasted the buffs.
        Assert.Equal("5101 5301 6111", Lit());

        string Lit()
        {
            // The panel needs a step to take in a buff that has just come or gone.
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
        // Send only notes the skill from here on, so no cast leaves the client. The note is never
        // wiped, which is why the case without foes has to come first.
        LuaManager.GetMainState()!.DoText("cast = {} require 'Net.Messages'.Send = function(_, record) cast[record.SkillId] = true end", "test");
        Assert.False(IsCast());
        Until(battle, () => CharacterManager.Inst.IsHaveEnemy(hero));
        Assert.True(IsCast());

        bool IsCast()
        {
            // Charged afresh on each call, so that a lack of energy can't be what holds the soul
            // back.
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
        // Every skill of the hero is called during the pause, so all of them are waiting and none
        // is cast.
        Run("""
            require 'Game.Tasks'.now = { Id = 1, CurNum = 0, ParamNum = 1 }
            own = require 'UI.Panels'.Call('Panel_Battle', 'Hero', PLAYER.CurrentActor.Info.baseId)
            for id in pairs(own.skills) do BattleGuideManager.Inst:DoSkill(own.id, id) end
            """);
        for (var i = 0; i < 10; i++) battle.Step();
        Assert.Equal([false], Run("return own:Lowest(false) ~= nil"));
        EventManager.Dispatch(EventConst.START_GUIDE, 461);
        for (var i = 0; i < 10; i++) battle.Step();
        // The test has charged and cast nothing since the check above; only the guide has started.
        // So the sign now found is one that was already called.
        Assert.Equal([true], Run("return own:Lowest(false) ~= nil"));
    }

    [Fact]
    public void Whoever_lets_his_heroes_fight_by_themselves_finds_it_so_after_a_restart_but_no_newcomer_does()
    {
        // The first run finds the toggle off and leaves it on, the second is a new battle that
        // finds it on, and the third makes the player a newcomer and must find it off again. The
        // runs depend on each other and can't be reordered.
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
            // Looked up only after the screens were begun anew, so that it shows the newcomer's
            // state.
            var auto = Part<Toggle>("Panel_Battle", "Auto");
            Assert.Equal(run == 1, auto.IsOn);
            auto.IsOn = true;
            // The second half of a double click.
            if (run == 0) auto.IsOn = false;
            // In the first run the toggle was switched off right after it was switched on, and
            // that must not count.
            Assert.True(auto.IsOn);
        }
    }

    [Fact]
    public void How_a_tree_grows_is_told_once_a_soul_can_make_it_grow_and_until_then_the_battle_goes_on()
    {
        using var battle = BeginWithTrees();
        // BeginWithTrees leaves the souls at 0 of 150, so nobody can make this tree grow yet and
        // no pause may come.
        Run("require 'Game.Tasks'.now = { Id = 7, CurNum = 0, ParamNum = 1 } show '1 243 342'");
        for (var i = 0; i < 10; i++)
        {
            battle.Step();
            Assert.False(BattleClientManager.Inst.IsBattlePause());
        }
        Run("archer:Charge(5301, 150, 150)");
        for (var i = 0; i < 3; i++) battle.Step();
        Assert.True(BattleClientManager.Inst.IsBattlePause());
        Assert.NotNull(Find("Panel_Guide"));
    }

    [Fact]
    public void A_tree_calls_only_for_souls_behind_which_a_leaf_can_still_be_lit()
    {
        using var battle = BeginWithTrees();
        // The seven digits fill nodes 1 to 7, and spaces don't count. Node 1 is the root, 2 leads
        // to the leaves 3 and 4, and 5 leads to 6 and 7. Archer and dancer do job 1, the guardian
        // job 2, scribe and lancer the other two.
        Run("show '1 124 234'");
        Assert.Equal(("1", ""), (Black(), Note()));
        // The guardian's sign follows, too, but nobody is left for the leaves behind it.
        Run("fall(scribe) fall(lancer) light(archer, '1 124 234', 1)");
        // With the root lit, 2 wants job 1, which the dancer can still do, and 3 behind it wants
        // the guardian. Node 5 wants the guardian too, but 6 and 7 need the two who fell, so only
        // 2 is called for.
        Assert.Equal(("2", ""), (Black(), Note()));
        Run("light(dancer, '1 124 234', 1, 2)");
        // Of the leaves behind 2, the guardian can light 3, while 4 wants job 4, and whoever did
        // that has fallen.
        Assert.Equal(("3", ""), (Black(), Note()));
        // Both archer and dancer attack, but there is one guardian, and he has lit a sign.
        Run("show '' light(guardian, '2 121 324', 1) light(archer, '2 121 324', 1, 2)");
        // Node 3 wants job 2 again, but the only guardian has spent his soul on the root. Node 4
        // wants job 1, and the dancer is still free.
        Assert.Equal(("4", ""), (Black(), Note()));
        Run("fall(dancer)");
        Assert.Equal(("", Say("treeBare")), (Black(), Note()));
        // After a long time he can light another one.
        Run("guardian:Charge(5301, 150, 150)");
        // A full charge makes the guardian available once more, and so his leaf 3 is called for.
        Assert.Equal("3", Black());

        // Gives the numbers of the nodes drawn with the ink seal, or an empty string if there are
        // none.
        static string Black() => string.Join(' ', Enumerable.Range(1, 7).Where(static i => Part<Image>("Panel_Battle", "Tree/Node" + i).Sprite!.Name.EndsWith("SealInk", StringComparison.Ordinal)));
    }

    [Fact]
    public void Whoever_lights_a_sign_that_leads_nowhere_hears_so_once_it_is_lit()
    {
        using var battle = BeginWithTrees();
        // The guardian's soul is let out by call and out rather than by light, because light would
        // show the tree at once. Here the time before the sign is lit matters.
        Run("fall(scribe) fall(lancer) light(archer, '1 124 234', 1) call(guardian) out(guardian)");
        Assert.Equal("", Note());
        Run("show('1 124 234', 1, 5)");
        // Node 5 is lit now, and its leaves 6 and 7 want the two who fell. That the dancer could
        // have lit 2 instead no longer helps.
        Assert.Equal(Say("treeBare"), Note());
    }

    [Fact]
    public void A_tree_that_is_cut_short_says_why_and_nobody_is_blamed_for_it()
    {
        using var battle = BeginWithTrees();
        const string tree = "'1 243 342'";
        // The same hero whom the scripts call archer. Stun needs the actor itself, as buffs are
        // put on it and not on the panel.
        var archer = CharacterManager.Inst.GetMyHeroActors().Values.First(static actor => actor!.Info.baseId == 1005)!;
        Run($"show({tree}) out(archer)");
        // The first soul gets 45 steps before the stun, the second below gets none. Only the
        // second counts as broken.
        Step(45);
        // By now his sign would be lit.
        Stun();
        Assert.Equal("", Note());
        Run("out(archer)");
        Stun();
        Assert.Equal(Say("soulBroken", "archer"), Note());
        // The flag is read before it is reset, and the reset gives the later cases a clean start.
        // The tree then goes on with its root lit.
        Assert.Equal([true], Run($"local isCut = Screens.isTreeCut Screens.isTreeCut = false show({tree}, 1) return isCut"));
        Step(90);
        Assert.Equal("", Note());
        // Another hero's soul fits none of its signs.
        Run($"show '' show({tree}) out(scribe)");
        Assert.Equal(Say("soulOther", "scribe"), Note());
        Assert.False(Find("Panel_Battle")!.Transform.Find("Cry")!.Object.ActiveSelf, "the stroke covers it");
        Step(90);
        // Its time ran out while the soul was on its way.
        Run("out(archer) show ''");
        // The empty string has no digits, so show sends a tree without nodes, which ends it while
        // the archer's soul is still out.
        Step(30);
        Assert.Equal(Say("treeLate"), Note());
        Stun();
        // A stun after the tree has ended must not count as cutting it short.
        Assert.Equal([false], Run($"show({tree}, 1) return Screens.isTreeCut"));
        Assert.Equal("", Note());
        // It falls with its leader.
        Run("fall(archer) show ''");
        Step(2);
        // The flag was false a moment ago, so it is the leader's fall that sets it. Show names the
        // archer as leader of every tree.
        Assert.Equal([true], Run("return Screens.isTreeCut"));
        Assert.Equal(Say("treeFell", "archer"), Note());
        // The last foe falls while it grows.
        Assert.Equal([true], Run($"show({tree}, 1) Screens.isTreeCut = false Panels.Call('Panel_Battle', 'OnEnd') return Screens.isTreeCut"));
        // The result panel is opened by hand with the flag just set, so the battle needn't really
        // be won.
        Run("""
            require 'Game.Tasks'.now = { Id = 7, CurNum = 0, ParamNum = 1 }
            LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_BattleResult', { isWon = true, zone = 9104, isTreeCut = Screens.isTreeCut } })
            """);
        Assert.Equal(Say("treeCut"), Part<Label>("Panel_BattleResult", "Window/Time").Text);

        void Step(int frames)
        {
            for (var i = 0; i < frames; i++) battle.Step();
        }

        void Stun()
        {
            // One step with the buff and one without let the client notice both its coming and its
            // going.
            archer.AddBuff(9);
            Step(1);
            archer.RemoveBuff(9);
            Step(1);
        }
    }

    [Fact]
    public void Of_souls_that_were_called_together_who_lights_none_is_named_once_that_is_known()
    {
        using var battle = BeginWithTrees();
        // Called in a pause, their energy falls at once, but a later one is out first.
        Run("show '1 243 342' call(archer, guardian, scribe, lancer) out(guardian)");
        // The guardian is out before the archer, who has to light the root first. Nobody may be
        // blamed for this order.
        Assert.Equal("", Note());
        Run("out(archer) show('1 243 342', 1) out(scribe) out(lancer)");
        Assert.Equal("", Note());
        Run("show('1 243 342', 1, 2)");
        // Scribe and lancer have lit nothing yet, but 3 and 4 behind the guardian's node want jobs
        // 4 and 3, so both may still find a place.
        Assert.Equal("", Note());
        // Two attack, and the tree wants one of them.
        Run("show '' show '1 243 342' call(archer, guardian, dancer) out(archer) out(dancer) out(guardian) show('1 243 342', 1)");
        // Archer and dancer both do job 1 and only the root wanted it, yet while the guardian's
        // soul is under way it isn't settled who is left over.
        Assert.Equal("", Note());
        Run("show('1 243 342', 1, 2)");
        battle.Step();
        // Root and node 2 are lit by archer and guardian, and no open node wants job 1, so the
        // dancer is the one named.
        Assert.Equal(Say("soulOther", "dancer"), Note());
        // Whoever was called first is out last: then all three light their signs at one moment.
        Run("show '' show '1 243 342' call(archer, guardian, lancer) out(guardian) out(lancer)");
        for (var i = 0; i < 75; i++) battle.Step();
        // Three signs are lit within one script, with no step between them, so the panel must
        // credit all three souls before it blames anyone.
        Run("out(archer) show('1 243 342', 1) show('1 243 342', 1, 2) show('1 243 342', 1, 2, 3)");
        battle.Step();
        Assert.Equal("", Note());
    }

    [Fact]
    public void Of_two_souls_at_one_moment_each_is_named_and_a_pause_holds_the_name()
    {
        using var battle = BeginWithTrees();
        for (var i = 0; i < 60; i++) battle.Step();
        var names = Run("out(archer) out(guardian) return require 'Game.Texts' 'Battle.soul1005', require 'Game.Texts' 'Battle.soul1001'");
        Assert.Equal(names[0], Shown());
        BattleGuideManager.Inst.PauseBattle(true);
        // The pause lasts longer than both names would: after it 60 steps see the first replaced
        // and the second gone. So a name that ran on during the pause would be noticed here.
        for (var i = 0; i < 90; i++) battle.Step();
        Assert.Equal(names[0], Shown());
        BattleGuideManager.Inst.PauseBattle(false);
        for (var i = 0; i < 20; i++) battle.Step();
        Assert.Equal(names[1], Shown());
        for (var i = 0; i < 40; i++) battle.Step();
        Assert.Null(Shown());

        // Null stands for no cry on screen, as the label may still hold an old text while it is
        // hidden.
        static string? Shown() => Find("Panel_Battle")!.Transform.Find("Cry") is { Object.ActiveInHierarchy: true } cry ? cry.Find("Text")!.Object.Get<Label>()!.Text : null;
    }

    /// <summary>All five fight. Scripts call each by what he does, and "show" gives the jobs of root, left and right branch, and which nodes are lit.</summary>
    static ClientBattle BeginWithTrees()
    {
        ClientBattle battle = new(9002, 7, static (_, _) => { });
        // All five must be there, since the script below looks up each of them by number.
        Until(battle, () => Find("Panel_Battle")?.Transform.Find("Team") is { ChildCount: > 0 } && CharacterManager.Inst.GetMyHeroActors().Count == 5);
        // Only ids and tell are local, kept alive by the functions that use them; the rest is
        // global for later scripts. Each soul starts at 0 of 150, so that none is ready unasked.
        // Fall sets the health of the client's actor alone and tells the panel, so the simulation
        // goes on with that hero alive.
        Run("""
            Panels, Screens = require 'UI.Panels', require 'UI.Battle.Screens'
            local function tell(name, ...) Panels.Call('Panel_Battle', name, ...) end
            local ids = {}
            for _, actor in pairs(CharacterManager.Inst:GetMyHeroActors()) do ids[actor.Info.baseId] = actor end
            for name, id in pairs { guardian = 1001, dancer = 1002, lancer = 1003, scribe = 1004, archer = 1005 } do
              _G[name] = Panels.Call('Panel_Battle', 'Hero', id)
              _G[name]:Charge(5301, 0, 150)
            end
            function show(jobs, ...)
              local tree = {}
              for job in jobs:gmatch '%d' do tree[#tree + 1] = { Job = math.tointeger(job), Enabled = false, BuffId = 0 } end
              for _, lit in ipairs { ... } do tree[lit].Enabled = true end
              tell('OnMix', { InstanceId_1 = ids[1005]:GetId(), LeftTime = 8000, TotalTime = 8000, Tree = tree })
            end
            function call(...)
              for _, hero in ipairs { ... } do hero:Call(5301) end
            end
            function out(hero) tell('OnSoul', { [0] = hero.id, [1] = 0 }) end
            function light(hero, ...)
              call(hero)
              out(hero)
              show(...)
            end
            function fall(hero)
              ids[hero.id].Info.hp = 0
              tell('OnLife', ids[hero.id]:GetId())
            end
            """);
        return battle;
    }

    /// <summary>
    /// The hero is given as the name of a Lua global and its name is read there, so BeginWithTrees
    /// must have run. Without a hero an empty name is passed.
    /// </summary>
    static string Say(string word, string? hero = null) => (string)Run($"return require 'Game.Texts'('Battle.{word}', {{ name = {(hero == null ? "''" : hero + ".name")} }})")[0]!;

    static string Note() => Part<Label>("Panel_Battle", "Tree/Note").Text;
}
