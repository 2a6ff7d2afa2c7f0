/*
 * Fights battles to their result, with the whole client or with the simulation alone, and checks
 * what comes afterwards: the result panel, the way home, another fight or a replay. Most tests
 * create a ClientBattle, let Until step it to some moment, feed in a click, a key or an event, and
 * step on until the effect shows. Replay tests go through Keep, Replay and Watch in that order: a
 * bare battle leaves one record, the client is reset and opened on it, and frames run until the
 * result panel appears. Managers, network gate and panels are reached through statics, so order
 * matters within a test.
 */
using System.IO;
using System.Linq;
using Battle;
using CustomEventSystem;
using Helpers;
using Runner;
using ZoneServerLib;

namespace Client.Tests;

/// <summary>What a battle comes to, what follows upon it, and how it is kept.</summary>
public sealed class BattleResultTests : BattleTest
{
    [Theory]
    [InlineData(9002)]
    [InlineData(9003)]
    public void The_whole_client_fights_the_same_battle_as_the_bare_simulation(int dungeon)
    {
        var file = Path.Combine(folder, "records");
        // Disposal runs backwards, so the battle goes while its log can still take messages, and
        // the file is closed before it is opened again for reading.
        using (RecordLog log = new(File.Create(file)))
        using (ClientBattle battle = new(dungeon, 7, log.Add) { HasPlot = false })
        {
            Until(battle, () => battle.Result != null);
        }
        // The second run feeds the log that holds the first run's file. Both need the same
        // arguments and no plot, or a difference would say nothing about the client.
        Tables.Load(EmptyWorld.Content);
        using RecordLog same = new(null, File.OpenRead(file));
        using BareBattle bare = new(dungeon, 7) { HasPlot = false, Written = same.Add };
        bare.Start();
        bare.Until(() => bare.Result != null);
        // The difference is passed as the message too, so a failure prints it.
        Assert.True(same.Difference == null, same.Difference);
    }

    [Fact]
    public void Whoever_wins_without_a_link_sees_it_before_he_has_to_wait()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => battle.Result != null);
        UI.Wait(60);
        // The delay is caught between two counts: after 60 steps the shade is still off, after 125
        // in all it is on. Another delay or frame length may need other counts.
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
        // One click falls at the very moment of the result and one 15 steps later. Only what the
        // second leaves behind is checked.
        for (var i = 0; i < 15; i++) battle.Step();
        Click("Panel_Battle", "Button_Close");
        battle.Step();
        Assert.Equal((false, true), (Find("Panel_Ask") != null, Find("Panel_BattleResult") != null));
    }

    [Fact]
    public void Whoever_casts_all_that_lights_up_is_not_taken_for_idle()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, static () => Run("return require 'UI.Battle.Screens'.ending ~= nil")[0] is true);
        Assert.Equal([false], Run("return require 'UI.Battle.Screens'.ending.isIdle"));
    }

    [Fact]
    public void Whoever_waits_for_a_result_in_vain_can_go_home_by_key()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => BattleClientManager.CurDungeonMap != null);
        var (first, gate) = (BattleClientManager.CurDungeonMap, NET.Protocol!.Gate!);
        NET.Protocol.Gate = (id, request) =>
        {
            // Only the message of the result is swallowed and all others go on to the old gate, so
            // the battle ends while the client waits for an answer.
            if (id != Message.IdGenerator.Id<Message.Client.Protocol.CGate.MSG_CG_DUNGEON_RESULT>.Value) gate(id, request);
        };
        Until(battle, () => battle.Result != null);
        for (var i = 0; i < 45; i++) battle.Step();
        ((NullWindow)Screen.Window).Next = static input => input.Set(Key.Escape, true);
        // The pattern refuses null, so a map that is merely gone isn't taken for a new one.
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
        // The expected sign follows the actual result, so this holds whether the battle is won or
        // lost.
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
        // The first click is lost because this gate drops everything. The old gate must be back
        // before the second click, which proves that the button hasn't stayed locked.
        NET.Protocol.Gate = static (_, _) => { };
        Click("Panel_BattleResult", "Window/Button_Again");
        for (var i = 0; i < 30; i++) battle.Step();
        NET.Protocol.Gate = gate;
        Click("Panel_BattleResult", "Window/Button_Again");
        Until(battle, () => BattleClientManager.CurDungeonMap is { } next && next != first);
        Assert.Null(Find("Panel_BattleResult"));
    }

    [Fact]
    public void A_kept_battle_plays_through_the_whole_client()
    {
        // Keep runs first, as the argument, and sets fallen, which later picks the text of the
        // victory.
        Replay(Keep(out var fallen));
        Assert.Equal(5, Watch());
        Assert.Equal(Run($"return require 'Game.Texts' 'Battle.won{fallen}'"), [Part<Label>("Panel_BattleResult", "Window/Time").Text]);
        Click("Panel_BattleResult", "Window/Button_Again");
        // Without this step the old result panel could still be there, and Watch would end before
        // it saw a hero.
        FrameLoop.Step(ClientBattle.Frame);
        Assert.Equal(5, Watch());
        PressEscape(static () => FrameLoop.Step(ClientBattle.Frame));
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
            BattleClientManager.Inst.IsRecorded = true;
            bare.Start();
            // The fight is stopped as soon as the boss is in the list, so the record breaks off
            // during his entrance.
            bare.Until(() => bare.Dungeon!.MonsterList.Values.Any(static monster => monster.MonsterModel.Id == boss));
            // As his last words would.
            bare.Dungeon!.Stop(DungeonResult.Success);
            bare.Step(ClientBattle.Frame);
        }
        Replay(KeptBattles.Paths().Single());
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
        VideoManager.Inst.ReadVideoFile(kept);
        for (var i = 0; i < frames; i++) battle.Step();
        EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, 9002);
        Until(battle, () => BattleClientManager.CurDungeonMap is { } next && next != first);
        Assert.False(VideoManager.Inst.IsPlayVideo());
    }

    [Fact]
    public void A_battle_left_before_its_scene_came_takes_no_message_of_the_next_map()
    {
        using ClientBattle battle = new(9002, 7, static (_, _) => { });
        Until(battle, () => BattleClientManager.CurDungeonMap != null);
        EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, 9002);
        battle.Step();
        // Shows that the server did run, or its standing still at the end would prove nothing.
        Assert.True(LocalServer.Inst.IsStart);
        LoadingManager.Inst.StartLoading(new() { MapId = 1001 });
        Until(battle, () => FrameworkManager.Inst.IsZoneFramework());
        Assert.False(LocalServer.Inst.IsStart);
    }

    [Fact]
    public void A_random_hand_plays_ten_battles_without_harm()
    {
        ClientSoak soak = new(1);
        soak.Run(10);
        // Faults come before the count, so a run that broke off shows its cause first.
        Assert.Empty(soak.Faults);
        Assert.Equal(10, soak.Battles);
    }

    /// <returns>The file of a battle that was fought to its end, with which one hero falls.</returns>
    static string Keep(out int fallen)
    {
        Tables.Load(EmptyWorld.Content);
        using BareBattle bare = new(9002, 7);
        // Set before Start, as in the test of the boss's entrance.
        BattleClientManager.Inst.IsRecorded = true;
        bare.Start();
        var heroes = bare.Dungeon!.HeroList.Values;
        Patience.Until(() => bare.Result != null, () =>
        {
            // Once the battle is decided, the first hero loses as much as his full health, which
            // fells him whatever he had left. This recurs each step until the result is there.
            if (bare.Dungeon.IsDecided) heroes.First().UpdateHp(DamageType.Skill, -heroes.First().GetMaxHp(), null);
            bare.Step(ClientBattle.Frame);
        }, BareBattles.Longest);
        // Counted rather than taken to be one, since others may have fallen in the fight.
        fallen = heroes.Count(hero => hero.IsDead);
        // Single throws unless there is exactly one record, so a test can't keep two battles in
        // the same place.
        return KeptBattles.Paths().Single();
    }

    static void Replay(string kept)
    {
        // Clears what the recording battle left in the client before the record is opened. No
        // ClientBattle exists here, so the caller has to step FrameLoop himself.
        ClientRun.Reset();
        Setup.Prepare();
        App.IsDrawn = false;
        ZoneStart.Replay(kept);
    }

    /// <returns>How many heroes were seen.</returns>
    static int Watch()
    {
        var heroes = 0;
        Patience.Until(() => Find("Panel_BattleResult") != null, () =>
        {
            FrameLoop.Step(ClientBattle.Frame);
            // The highest count of all frames is kept, as heroes may be gone by the end.
            heroes = Math.Max(heroes, CharacterManager.Inst.GetMyHeroActors().Count);
            Assert.Null(Find("Panel_Battle"));
        }, BareBattles.Longest);
        return heroes;
    }

    // Those of the battle aren't meant for the result that has just come.
    static void PressEscape(Action step)
    {
        // Escape is down in steps 2, 20, 40 and 50 and up in between, so these are four separate
        // presses. The first three must leave the result open, only the fourth may close it, and
        // step 51 lets go of the key. No press may quit or bring up the question.
        const int last = 50;
        for (var i = 0; i <= last + 1; i++)
        {
            ((NullWindow)Screen.Window).Next = input => input.Set(Key.Escape, i is 2 or 20 or 40 or last);
            step();
            Assert.False(App.IsQuitting || Find("Panel_Ask") != null);
            Assert.True(i >= last || Find("Panel_BattleResult") != null);
        }
    }
}
