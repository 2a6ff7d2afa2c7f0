/*
 * Plays battles frame by frame without panels and checks what comes out: hashes of the records
 * sent, results, hit points, buffs and skill states. A test mostly builds a BareBattle from a
 * dungeon id and a seed, calls Start, and then drives it with Step or with Until, which steps
 * until a condition holds. The battle is also reached through shared singletons such as
 * BattleClientManager.Inst and LocalServer.Inst, so a BareBattle is held in a using that ends it
 * before another begins. xUnit builds a new instance of the class for each test, so the tables are
 * loaded before it and the world is disposed after it.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Battle;
using CustomEventSystem;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using Runner;
using ServerFrame;
using ServerShared;
using ZoneServerLib;

namespace Client.Tests;

public sealed class BareBattleTests : IDisposable
{
    /// <summary>
    /// Seconds per step. Loop counts below are in these steps: 90 make 3 seconds, 300 make 10.
    /// </summary>
    const float Frame = 1 / 30f;
    /// <summary>
    /// Ids of table rows: Soul is cast as a skill of SkillType.Body, the other two are given to
    /// AddBuff.
    /// </summary>
    const int Soul = 5301, Stun = 9, LongHold = 124;

    /// <summary>
    /// A field initializer runs before the constructor's body, so the world stands before
    /// Tables.Load is called.
    /// </summary>
    readonly EmptyWorld world = new();

    public BareBattleTests() => Tables.Load(EmptyWorld.Content);

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_same_seed_gives_the_same_battle_after_whatever_came_before()
    {
        var (first, result) = Play(7);
        Assert.NotNull(result);
        // A battle with another seed could leave traces in the singletons. If they reached the
        // next battle, the second hash for seed 7 would differ from the first.
        Play(8);
        Assert.Equal(first, Play(7).Hash);
    }

    [Fact]
    public void A_battle_that_sends_less_than_before_is_another_one()
    {
        using MemoryStream kept = new();
        MSG_ZGC_CAST_SKILL record = new() { SkillId = 1 };
        using RecordLog log = new(kept);
        // The same entry twice, so that only the number of entries can tell the logs apart.
        log.Add(1, record);
        log.Add(1, record);
        using RecordLog shorter = new(null, new MemoryStream(kept.ToArray()));
        shorter.Add(1, record);
        // Entries count from 0: after one Add the entry 1 of the kept log has no partner. A battle
        // that merely stops early is therefore reported as different too.
        Assert.Equal("record 1, which is missing", shorter.Difference);
        shorter.Add(1, record);
        Assert.Null(shorter.Difference);
    }

    [Fact]
    public void A_second_report_of_the_loaded_map_leaves_the_battle_alone()
    {
        using BareBattle battle = new(9002, 1);
        battle.Start();
        var dungeon = battle.Dungeon;
        // The pause serves as a mark. A battle begun anew by the report below would show by
        // another dungeon instance, a lifted pause or a changed list of players.
        BattleClientManager.Inst.BattlePause(true);
        LocalServer.Inst.Send(Id<MSG_CG_MAP_LOADING_DONE>.Value, new MSG_CG_MAP_LOADING_DONE { MapId = 9002 });
        battle.Step(Frame);
        Assert.Same(dungeon, battle.Dungeon);
        Assert.True(BattleClientManager.Inst.IsBattlePause());
        Assert.Equal([1], dungeon!.PcList.Keys);
    }

    [Fact]
    public void Slow_pictures_change_nothing_in_a_battle()
    {
        Assert.Equal(Life(0.05f), Life(0.2f));

        static IEnumerable<long> Life(float frame)
        {
            using BareBattle battle = new(9002, 1) { Auto = false };
            battle.Start();
            // Both calls cover about ten seconds of battle with the same seed: some 200 steps of
            // 0.05 or 50 steps of 0.2. Equal hit points mean that the length of a frame has no say
            // in the fight.
            for (var i = 0; i < 10 / frame; i++) battle.Step(frame);
            // Heroes first and monsters after them, so that the two lists are compared fighter by
            // fighter.
            return [.. battle.Dungeon!.HeroList.Values.Concat<FieldObject>(battle.Dungeon.MonsterList.Values).Select(fighter => (long)fighter.GetHp())];
        }
    }

    [Fact]
    public void A_combined_skill_hurts_every_enemy()
    {
        using BareBattle battle = new(9002, 1);
        battle.Start();
        while (battle.Time < 6) battle.Step(Frame);
        // The combined skill is built and set off by hand, so the test need not wait for heroes to
        // light a tree.
        MixSkillManager mix = new(battle.Dungeon!, MixSkillLibrary.GetMixSkillModel(1)!);
        Assert.True(mix.GenerateMixSkill());
        // Only the living are noted, and before the effect, since the dead have no hit points left
        // to lose.
        var before = battle.Dungeon!.MonsterList.Values.Where(foe => !foe.IsDead).ToDictionary(foe => foe, foe => foe.GetHp());
        mix.MixSkillEffect(new(null, 1, 1));
        // Assert.All passes on an empty collection, so without this line a battlefield with no
        // foes would pass.
        Assert.NotEmpty(before);
        Assert.All(before, foe => Assert.True(foe.Key.GetHp() < foe.Value));
    }

    /// <summary>
    /// The numbers are seconds after begin at which the second and third hero are called. The first
    /// case makes its three calls in a pause without waiting, the second at 0, 0.3 and 0.8.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 0)]
    [InlineData(false, 0.3f, 0.8f)]
    public void Souls_called_in_a_pause_or_soon_after_each_other_light_a_tree_in_the_order_of_the_calls(bool pause, float second, float third)
    {
        // Only the first offer is kept, by ??= below, so the calls follow the tree as it was first
        // shown. It is cloned so that later changes to the record cannot alter it.
        MSG_ZGC_MIX_SKILL? tree = null;
        var strikes = 0;
        using BareBattle battle = new(9105, 1)
        {
            Auto = false, HasPlot = false,
            Written = (_, record) =>
            {
                if (record is MSG_ZGC_MIX_SKILL offer) tree ??= offer.Clone();
                else if (record is MSG_ZGC_MIX_SKILL_EFFECT) strikes++;
            },
        };
        battle.Start();
        battle.Until(() => tree != null);
        // ToList fixes the order before the heroes' models are exchanged below. The pause case
        // uses heroes[3] and so needs four living heroes.
        var heroes = battle.Dungeon!.HeroList.Values.Where(hero => !hero.IsDead).Reverse().ToList();
        if (pause)
        {
            BattleClientManager.Inst.BattlePause(true);
            // Whoever is kept from his strike holds up nobody.
            Call(heroes[3], SkillType.Body, Soul);
            // Call has already stepped the battle once, so this leaves a hero who was called but
            // will not strike. He is not among the three who are zipped with the tree.
            heroes[3].SkillEngine!.ClearReadyList();
        }
        else
        {
            // Nobody breaks off a soul.
            foreach (var foe in battle.Dungeon.MonsterList.Values) foe.AddBuff(heroes[0], LongHold, 1);
            // Whoever is called first is still in another cast, so his soul would strike last.
            var skill = heroes[0].SkillManager!.SkillList.Values.First(skill => skill.SkillModel.Type == SkillType.Normal_Skill_1).Id;
            Call(heroes[0], SkillType.Normal_Skill_1, skill);
            // Without this wait the soul could be called before the other cast has begun, and the
            // order of calls would equal the order of strikes.
            battle.Until(() => heroes[0].FsmManager!.CurFsmState is FsmSkillState cast && cast.SkillId == skill);
        }
        // Read after the preparations, so that the delays count from the first soul.
        var begin = battle.Time;
        // The last one first, and each of the job that comes next.
        foreach (var (hero, node, after) in heroes.Zip(tree!.Tree.Take(3), [0, second, third]))
        {
            while (battle.Time < begin + after) battle.Step(Frame);
            // Gives the hero a model whose job is the one the node asks for, whatever his own was,
            // so that the first three nodes are met in turn. First throws if none of the four
            // models has that job.
            hero.HeroDataModel.InitHeroModel(((int[])[1001, 1002, 1003, 1004]).Select(HeroLibrary.GetHeroModel).First(model => model!.Job == node.Job)!);
            Call(hero, SkillType.Body, Soul);
        }
        // Ends the pause of the first case; in the second there is none to end.
        BattleClientManager.Inst.BattlePause(false);
        for (var i = 0; i < 90; i++) battle.Step(Frame);
        // Three seconds on, one effect must have come: 0 would mean that the tree was not
        // completed, 2 that it struck twice.
        Assert.Equal(1, strikes);

        void Call(Hero hero, SkillType type, int skill)
        {
            // Energy is filled first, so that the cast is not refused for want of it. The step
            // afterwards lets the battle take up the call before the next one is made.
            hero.SkillManager!.SetEnergyEnough(type);
            FixedBattle.Cast(hero.HeroId, skill);
            battle.Step(Frame);
        }
    }

    [Fact]
    public void A_soul_that_was_called_in_time_lights_a_tree_whose_time_is_over()
    {
        List<MSG_ZGC_MIX_SKILL> trees = [];
        using BareBattle battle = new(9105, 1)
        {
            Auto = false, HasPlot = false, Written = (_, record) => { if (record is MSG_ZGC_MIX_SKILL offer) trees.Add(offer.Clone()); },
        };
        battle.Start();
        battle.Until(() => trees.Count > 0);
        // LeftTime is in milliseconds, so 5000 would put the end 5 seconds from now.
        var end = battle.Time + trees[0].LeftTime / 1000f;
        // Nobody breaks off a soul, nor fells whoever leads the tree.
        while (battle.Time < end - .1f)
        {
            // Repeated before each step, so that foes who appear meanwhile are held as well.
            foreach (var foe in battle.Dungeon!.MonsterList.Values) foe.AddBuff(foe, LongHold, 1);
            battle.Step(Frame);
        }
        var hero = battle.Dungeon!.HeroList.Values.First(hero => (int)hero.GetJobType() == trees[0].Tree[0].Job);
        hero.SkillManager!.SetEnergyEnough(SkillType.Body);
        // The loop stops at the first frame past end - 0.1. With frames of 1/30 second the call
        // thus comes at least about 0.067 seconds before the tree runs out.
        FixedBattle.Cast(hero.HeroId, Soul);
        battle.Until(() => trees.Count > 1);
        // The second offer must come after the end, or the test would only have shown a soul that
        // struck in time.
        Assert.True(battle.Time > end);
        Assert.True(trees[1].Tree is [{ Enabled: true }, ..]);
    }

    [Fact]
    public void A_soul_that_nobody_called_waits_for_no_other()
    {
        // Here the latest offer that has nodes is kept, not the first. An empty one does not
        // replace it, so the count at the end is taken from the last tree that had any.
        MSG_ZGC_MIX_SKILL? tree = null;
        using BareBattle battle = new(9105, 1)
        {
            Auto = false, HasPlot = false, Written = (_, record) => { if (record is MSG_ZGC_MIX_SKILL { Tree.Count: > 0 } offer) tree = offer.Clone(); },
        };
        battle.Start();
        battle.Until(() => tree != null);
        foreach (var foe in battle.Dungeon!.MonsterList.Values) foe.AddBuff(foe, LongHold, 1);
        var heroes = battle.Dungeon.HeroList.Values;
        var first = heroes.First(hero => (int)hero.GetJobType() == tree!.Tree[0].Job);
        // A hero fitting either of the nodes 1 and 4 will do, as long as he is not the first one.
        var second = heroes.First(hero => hero != first && ((int[])[tree!.Tree[1].Job, tree.Tree[4].Job]).Contains((int)hero.GetJobType()));
        // The second is called, but still in another cast.
        var skill = second.SkillManager!.SkillList.Values.First(skill => skill.SkillModel.Type == SkillType.Normal_Skill_1).Id;
        second.SkillManager.SetEnergyEnough(SkillType.Normal_Skill_1);
        FixedBattle.Cast(second.HeroId, skill);
        battle.Until(() => second.FsmManager!.CurFsmState is FsmSkillState cast && cast.SkillId == skill);
        second.SkillManager.SetEnergyEnough(SkillType.Body);
        FixedBattle.Cast(second.HeroId, Soul);
        // Lets the battle take up the second hero's call before the first hero's soul is added.
        battle.Step(Frame);
        first.SkillManager!.SetEnergyEnough(SkillType.Body);
        // Goes straight to the skill engine instead of through FixedBattle.Cast, so this soul
        // strikes without having been called.
        first.SkillEngine!.AddSkill(Soul, null);
        for (var i = 0; i < 120; i++) battle.Step(Frame);
        // Both souls must have lit their node within 4 seconds, the uncalled one as well as the
        // one that was called before it.
        Assert.Equal(2, tree!.Tree.Count(node => node.Enabled));
    }

    [Fact]
    public void A_short_stun_leaves_the_long_hold_of_a_combined_skill()
    {
        using BareBattle battle = new(9002, 1);
        battle.Start();
        battle.Until(() => battle.Dungeon!.MonsterList.Values.Any(foe => !foe.IsDead));
        var (hero, foe) = (battle.Dungeon!.HeroList.Values.First(), battle.Dungeon.MonsterList.Values.First(foe => !foe.IsDead));
        // The hold comes first and the stun, 9, twice after it, so both a stun beside a hold and a
        // stun beside a stun are tried.
        foreach (var buff in new[] { LongHold, 9, 9 })
        {
            foe.AddBuff(hero, buff, 1);
            // Updates between the buffs, so that each is settled before the next one arrives.
            foe.BuffManager!.Update(Frame);
        }
        // The hold must survive, and the repeated stun must not make a second entry.
        Assert.Equal([LongHold, 9], foe.BuffManager!.GetBuffIds());
    }

    [Fact]
    public void A_soul_whose_call_is_broken_off_goes_back_and_can_be_called_again()
    {
        using BareBattle battle = new(9105, 1) { Auto = false, HasPlot = false };
        battle.Start();
        // Foes who are still being born do not count, so the soul is called only when there is
        // somebody to fight.
        battle.Until(() => battle.Dungeon!.MonsterList.Values.Any(foe => !foe.IsDead && !foe.Borning));
        var hero = battle.Dungeon!.HeroList.Values.First();
        Call();
        // Comes as soon as the hero is in his real body, before the strike, which is what breaks
        // the call off.
        hero.AddBuff(hero, Stun, 1);
        battle.Until(() => !hero.InSkillState);
        Assert.False(hero.InRealBody);
        // Waits until the stun is over, as the second call would otherwise fail for that reason.
        battle.Until(() => hero.CanCastSkill());
        Call();
        battle.Until(() => !hero.InSkillState);
        Assert.True(hero.InRealBody, "who has struck stays for a while");

        void Call()
        {
            hero.SkillManager!.SetEnergyEnough(SkillType.Body);
            FixedBattle.Cast(hero.HeroId, Soul);
            battle.Until(() => hero.InRealBody);
        }
    }

    [Fact]
    public void A_pause_wakes_nobody_who_is_stunned()
    {
        using BareBattle battle = new(9002, 1);
        battle.Start();
        var hero = battle.Dungeon!.HeroList.Values.First();
        battle.Until(() => hero.InSkillState);
        hero.AddBuff(hero, Stun, 1);
        battle.Until(() => !hero.InSkillState);
        BattleClientManager.Inst.BattlePause(true);
        battle.Step(Frame);
        BattleClientManager.Inst.BattlePause(false);
        // The assertion sits inside the condition, so it is checked at each step from the end of
        // the pause until the hero may cast again.
        battle.Until(() =>
        {
            Assert.False(hero.InSkillState);
            return hero.CanCastSkill();
        });
        // He must also cast again afterwards; otherwise a hero who stays idle for good would pass.
        battle.Until(() => hero.InSkillState);
    }

    [Theory]
    [InlineData(9002, 915)]
    [InlineData(9106, 91064)]
    public void The_pack_that_a_dying_dragon_calls_falls_with_him(int dungeon, int pack)
    {
        using BareBattle battle = new(dungeon, 1) { HasPlot = false };
        battle.Start();
        var hero = battle.Dungeon!.HeroList.Values.First();
        // A set of instance ids, since the same foe is seen again in each frame.
        HashSet<int> called = [];
        battle.Until(() =>
        {
            foreach (var foe in battle.Dungeon.MonsterList.Values)
                if (foe.Generator.Id == pack) called.Add(foe.InstanceId);
                else if (!foe.Borning) foe.UpdateHp(DamageType.Skill, -foe.GetMaxHp(), hero);
            return battle.Result != null;
        });
        Assert.Equal((DungeonResult.Success, 2), (battle.Result, called.Count));
        Assert.All(battle.Dungeon.MonsterList.Values, foe => Assert.True(foe.IsDead));
    }

    [Fact]
    public void A_battle_that_cannot_be_built_is_lost_at_once()
    {
        DataListManager.Inst.Parse(null, "<idspace id='Zone'><row id='9' MapType='16'/></idspace>");
        using Logged log = new();
        using BareBattle battle = new(9, 1);
        // Start throws, yet a result must stand, so that whoever waits for one is not left
        // waiting. The failure is logged once.
        Assert.Throws<InvalidDataException>(battle.Start);
        Assert.Equal(DungeonResult.Failed, battle.Result);
        Assert.Single(log.Lines);
    }

    [Fact]
    public void A_battle_without_heroes_stands_but_is_lost_at_once_and_only_once()
    {
        List<object?> results = [];
        EventManager.AddListener(EventConst.REQ_SOLO_DUNGEON_RESULT, results.Add);
        MapManager.Inst.LoadMap(9002);
        TableParty.EnterPlayer(9002);
        using Logged log = new();
        // The battle is made by hand here, without a BareBattle, so that it can be given empty
        // lists. The map is loaded and the player entered beforehand.
        BattleClientManager.Inst.Init([], [], []);
        BattleClientManager.Inst.CreateDungeon(9002);
        Assert.Equal(DungeonState.Started, BattleClientManager.CurDungeonMap?.State);
        // Runs 20 seconds beyond the dungeon's own time limit, so that running out of time would
        // have its chance to report a second result.
        var end = BattleClientManager.CurDungeonMap!.DungeonModel.StopTime + 20;
        for (var time = 0f; time < end; time += Frame) BattleClientManager.Inst.Process(Frame);
        Assert.Equal([(int)DungeonResult.Failed], results);
        // No BareBattle is there to end this battle, so the test does it itself.
        BattleClientManager.Inst.Abandon();
    }

    [Fact]
    public void A_plot_trigger_that_cannot_be_read_leaves_the_others()
    {
        // Row 1 has a word where row 3 has a number, and row 2 is expected to be refused too. The
        // refused rows would begin guide 7 and the good one guide 8, so the list of begun guides
        // shows which triggers worked.
        DataListManager.Inst.Parse(null, """
            <idspace id='PlotTrigger'>
              <row id='1' TriggerType='1' TriggerParams='soon' OperateType='1' OperateParams='7'/>
              <row id='2' TriggerType='2' TriggerParams='102' OperateType='1' OperateParams='7'/>
              <row id='3' TriggerType='1' TriggerParams='0' OperateType='1' OperateParams='8'/>
            </idspace>
            """);
        // The good trigger stands last, so reading that stops at the first failure would not reach
        // it.
        DataListManager.Inst.Parse(null, "<idspace id='GuideBattleConfig'><row id='9002' UseConfigHero='false' Triggers='1||2||3'/></idspace>");
        List<object?> begun = [];
        EventManager.AddListener(EventConst.START_GUIDE, begun.Add);
        using (Logged log = new())
        using (BareBattle battle = new(9002, 1))
        {
            battle.Start();
            // One line for each of the two refused triggers.
            Assert.Equal(2, log.Lines.Count(line => line.Contains("TriggerId:", StringComparison.Ordinal)));
            FrameLoop.Step(Frame);
        }
        Assert.Equal([8], begun);
    }

    [Fact]
    public void A_pause_stops_clock_and_heroes_but_no_cast()
    {
        using BareBattle battle = new(9002, 1);
        battle.Start();
        var heroes = battle.Dungeon!.HeroList.Values;
        // Waits for a moment in which some heroes cast and others do not, so that the pause meets
        // both kinds.
        battle.Until(() => heroes.Any(hero => hero.InSkillState) && !heroes.All(hero => hero.InSkillState));
        var casting = heroes.Where(hero => hero.InSkillState).ToList();
        var now = BaseApi.now;
        BattleClientManager.Inst.BattlePause(true);
        for (var i = 0; i < 10; i++) battle.Step(Frame);
        Assert.Equal(now, BaseApi.now);
        BattleClientManager.Inst.BattlePause(false);
        battle.Step(Frame);
        // Ten paused frames and one after them must leave the casts running; a pause that broke
        // them off would show here.
        Assert.All(casting, hero => Assert.True(hero.InSkillState));
    }

    [Fact]
    public void Nothing_of_a_battle_left_in_the_middle_reaches_the_next_one()
    {
        using (BareBattle battle = new(9002, 1))
        {
            battle.Start();
            for (var i = 0; i < 300; i++) battle.Step(Frame);
            // No step follows, so this cast is still waiting when the battle is disposed.
            FixedBattle.Cast(1001, 1);
        }
        Assert.Null(BattleClientManager.CurDungeonMap);
        List<string> lines = [];
        LocalServer.Inst.Written += (_, record) => lines.Add(record.Descriptor.Name);
        // Processes whatever is still waiting. If the cast above had been left behind, it could
        // write a record here.
        LocalServer.Inst.OnProcessProtocol();
        Assert.Empty(lines);
    }

    [Fact]
    public void Who_walks_during_a_pause_arrives_and_fights_only_afterwards()
    {
        using BareBattle battle = new(9002, 1);
        battle.Start();
        // Somebody other than the player's current actor, who is sent to his place by the guide
        // below.
        var hero = battle.Dungeon!.HeroList.Values.First(hero => hero.HeroId != PLAYER.CurrentActorInfo.baseId);
        battle.Until(() => hero.InBattle);
        BattleClientManager.Inst.OnStartBattle();
        var guide = BattleGuideManager.Inst;
        guide.isStartBattle = true;
        guide.PauseBattle(true);
        guide.SetHeroMovePos(hero.HeroId, 10, 10);
        // Steps the whole frame loop rather than the battle alone, for the 10 seconds that he has
        // to arrive.
        for (var i = 0; i < 300; i++) FrameLoop.Step(Frame);
        Assert.Equal((10, 10), (hero.Position.x, hero.Position.y));
        // He has arrived and still stands in the running state: the pause keeps him from going
        // over to the fight.
        Assert.Equal(EnumerateUtility.FsmStateType.RUN, hero.CurFsmStateType);
        guide.PauseBattle(false);
        battle.Until(() => hero.InSkillState);
    }

    [Fact]
    public void The_rich_dungeon_is_mostly_won_with_effort_and_shows_all_its_buffs()
    {
        // Gathered over all ten battles, as a single one need not show each buff.
        HashSet<int> buffs = [];
        var won = 0;
        for (var seed = 1; seed <= 10; seed++)
        {
            using BareBattle battle = new(9002, seed)
            {
                Written = (_, record) =>
                {
                    if (record is MSG_GC_BROADCAST_LIST list) buffs.UnionWith(list.List.Where(entry => entry.AddBuff is not null).Select(entry => entry.AddBuff.BuffId));
                },
            };
            battle.Start();
            battle.Until(() => battle.Result != null);
            if (battle.Result == DungeonResult.Success) won++;
            Assert.InRange(battle.Time, 40, 100);
        }
        // The seeds are fixed, so the count is the same in each run until tables or rules change.
        // At least 8 of 10 must be won.
        Assert.InRange(won, 8, 10);
        // Looks at the rows 201 to 220 and names those that no battle has added to anybody.
        var lacking = DataListManager.Inst.GetDataList("Buff")!.AllData.Values.Where(row => row.ID is > 200 and <= 220 && !buffs.Contains(row.ID)).Select(row => $"{row.ID} {row.Name}");
        Assert.True(!lacking.Any(), $"dungeon 9002 never shows the buffs {string.Join(", ", lacking)}");
    }

    [Fact]
    public void Battles_with_random_heroes_and_tables_end_well()
    {
        BattleSoak soak = new(EmptyWorld.Content);
        soak.Run(1, 100);
        Assert.Empty(soak.Faults);
        // Both outcomes must occur and no third one, so the random battles are neither all won nor
        // all lost.
        Assert.Equal([DungeonResult.Failed, DungeonResult.Success], soak.Results.Keys.Order());
    }

    static (string Hash, DungeonResult? Result) Play(int seed)
    {
        using RecordLog log = new();
        using BareBattle battle = new(9002, seed) { Written = log.Add };
        // Written is set before Start, so the log also has what is sent while the battle is being
        // set up.
        battle.Start();
        battle.Until(() => battle.Result != null);
        return (log.Hash(), battle.Result);
    }
}
