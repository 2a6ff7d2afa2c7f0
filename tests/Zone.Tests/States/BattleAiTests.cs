/*
 * Plays out fights between heroes and monsters in a dungeon and checks the states they pass
 * through. AddHero and AddMonster put a fighter on the map and start it fighting, and Run then
 * updates that fighter alone in steps of 0.1 seconds. An opponent therefore takes no steps of its
 * own unless a test runs it too. The list of states is shared by all runs of a test, so it grows
 * from one Run to the next until it is cleared.
 */
using System.Linq;

namespace Zone.Tests.States;

public class BattleAiTests : DungeonTest
{
    const string Columns = "Radius='0.5' ModelSizeType='1' SearchRange='20' FollowRange='4' HateRange='40' HateRatio='1' "
        + "HateRefreshTime='1' ForgiveTime='10' PRO_MAX_HP='100' PRO_SPD='20000' Skills='5001:1'";

    readonly DungeonMap dungeon;
    readonly PlayerChar player;
    readonly List<FsmStateType> states = [];

    public BattleAiTests()
    {
        // The monster rows must be loaded before AddMonster asks for their models. Both are alike
        // except for the birth time, which is 0 for monster 1 and 1.5 seconds for monster 2.
        Load("Monster", $"<m id='1' {Columns} BornTime='0'/><m id='2' {Columns} BornTime='1.5'/>");
        dungeon = new(Sample, 1);
        player = Join(dungeon, 1);
        player.IsAttacker = true;
        player.IsObserver = true;
    }

    public override void Dispose()
    {
        // The dungeon goes first, while what the base class set up still stands.
        dungeon.Dispose();
        base.Dispose();
    }

    Monster AddMonster(float x, float y, int id = 1)
    {
        var monster = new Monster();
        monster.Init(dungeon.TokenId, dungeon, MonsterLibrary.GetMonsterModel(id)!, dungeon.GetMonsterGen(901)!);
        // This place is also the home to which a returning monster walks.
        monster.SetGenPos(new(x, y));
        dungeon.AddMonster(monster);
        monster.StartFighting();
        return monster;
    }

    Hero AddHero(float x, float y, int id = 1001)
    {
        var info = new HeroInfo { Id = id };
        info.Nature.SetNatureBaseValue(NatureType.PRO_MAX_HP, 1000);
        info.Nature.SetNatureBaseValue(NatureType.PRO_RUN_IN_BATTLE, 20000);
        var hero = new Hero(player, info);
        hero.Init(info);
        dungeon.AddHero(hero);
        // Set after the hero has joined the map, so that this position holds whatever place
        // joining gave it.
        hero.SetPosition(new(x, y));
        hero.InitBaseBattleInfo();
        hero.StartFighting();
        return hero;
    }

    void Run(FieldObject fighter, float seconds)
    {
        // The extra 0.01 absorbs the rounding error of adding 0.1 repeatedly, so 0.2 seconds make
        // exactly two steps.
        for (var time = 0.1f; time <= seconds + 0.01f; time += 0.1f)
        {
            fighter.Update(0.1f);
            // Only changes are listed, as seen after each step. A state that comes and goes within
            // one step leaves no trace.
            if (states.Count == 0 || states[^1] != fighter.CurFsmStateType) states.Add(fighter.CurFsmStateType);
        }
    }

    [Fact]
    public void A_hero_closes_in_strikes_and_stands_by_again()
    {
        var monster = AddMonster(16, 15);
        monster.Borning = false;
        Run(monster, 0.2f);
        // Drops what the monster went through, leaving the list to the hero.
        states.Clear();
        var hero = AddHero(8, 15);
        hero.SkillEngine!.AddSkill(5001, null);
        Run(hero, 5);
        // Only the first five states are compared, because the hero may go on to others in the
        // rest of the 5 seconds.
        Assert.Equal(
            [FsmStateType.HERO_IDLE, FsmStateType.HERO_ATTACK, FsmStateType.HERO_SURROUND, FsmStateType.SKILL, FsmStateType.HERO_IDLE],
            states[..5]);
        // Two radii of 0.5 and the range of the skill.
        Assert.InRange(Vec2.GetDistance(hero.Position, monster.Position), 2.2f, 2.5f);
        Assert.True(monster.GetHp() < 100);
    }

    [Theory]
    [InlineData(true, FsmStateType.HERO_SURROUND, FsmStateType.HERO_IDLE)]
    [InlineData(false, FsmStateType.MONSTER_SURROUND, FsmStateType.MONSTER_SEARCH)]
    public void Nobody_strikes_at_who_died_just_before(bool heroStrikes, FsmStateType surround, FsmStateType search)
    {
        // Declared as FieldObject so that Tuple.Create infers that type for the target. A tuple
        // typed with Hero or Monster would be a different type from the one built for the surround
        // state elsewhere.
        FieldObject hero = AddHero(8, 15), monster = AddMonster(9, 15);
        var (caster, target) = heroStrikes ? (hero, monster) : (monster, hero);
        var skill = caster.SkillManager!.GetSkill(5001)!;
        caster.FsmManager!.SetNextFsmStateType(surround, false, CShapeCustomExtend.Tuple.Create(caster.Position.Clone(), target, skill));
        // Makes the surround state current while the target still lives. The two stand only 1
        // apart, so distance is no reason to hold back the strike.
        caster.FsmManager.Update(0.1f);
        // 5000 is more than either side has, 100 for the monster and 1000 for the hero. The next
        // AI update must then choose a search or idle state instead of the skill.
        target.UpdateHp(DamageType.Skill, -5000, null);
        caster.FsmAIUpdate(0.1f);
        Assert.Equal((surround, search), (caster.CurFsmStateType, caster.NextFsmStateType));
    }

    [Fact]
    public void Who_is_held_strikes_where_he_stands_and_is_on_his_way_nowhere()
    {
        Load("Buff", "<b id='1' BuffType='11' s='9'/>");
        var (hero, monster) = (AddHero(17, 15), AddMonster(16, 15));
        // Gives the monster a way to go first, so that the check on MoveToPosition shows the buff
        // ending that walk where it stands.
        monster.SetDestination(new(30, 15), MoveType.COMMON);
        monster.AddBuff(hero, 1, 1);
        monster.BuffManager!.Update(0.1f);
        // The type arguments are written out because hero is a Hero here, and inference would not
        // choose FieldObject.
        monster.FsmManager!.SetNextFsmStateType(FsmStateType.MONSTER_SURROUND, false,
            CShapeCustomExtend.Tuple.Create<Vec2, FieldObject, Skill>(monster.Position.Clone(), hero, monster.SkillManager!.GetSkill(5001)!));
        monster.FsmManager.Update(0.1f);
        Assert.Equal((monster.Position, FsmStateType.SKILL), (monster.MoveHandler.MoveToPosition, monster.FsmManager.CurFsmState.Next));
    }

    [Fact]
    public void Who_wins_in_the_real_body_is_announced_with_its_life()
    {
        List<MSG_ZGC_HERO_SIMPLE_INFO> news = [];
        var hero = AddHero(8, 15);
        hero.EnableRealBody();
        Host.Written = (_, record) =>
        {
            // Broadcasts arrive bundled in lists. OfType also drops the entries that carry no hero
            // info, since it skips nulls.
            if (record is MSG_GC_BROADCAST_LIST list) news.AddRange(list.List.Select(one => one.HeroSimpleInfo).OfType<MSG_ZGC_HERO_SIMPLE_INFO>());
        };
        hero.StopFighting();
        dungeon.Update(0);
        // The real body must be told as on and then as off, each time with the full 1000. An entry
        // made after the attributes were cleared would not show that life.
        Assert.Equal([(true, 1000), (false, 1000)], news.Select(one => (one.InRealBody, one.HP.Low)));
    }

    [Fact]
    public void An_ordered_walk_waits_and_happens_once()
    {
        var hero = AddHero(8, 15);
        // An order with id 0 starts no walk, so the hero stays idle.
        hero.SetWalkStraightVec(0, new(2, 0), 0);
        Run(hero, 0.3f);
        // The delay of 0.5 seconds is longer than the run of 0.3 that follows, so the walk begins
        // only in the run after that. It then covers 2 and ends at x = 10.
        hero.SetWalkStraightVec(901, new(2, 0), 0.5f);
        Run(hero, 0.3f);
        Assert.Equal([FsmStateType.HERO_IDLE], states);
        Run(hero, 2);
        Assert.Equal([FsmStateType.HERO_IDLE, FsmStateType.HERO_WALK_STRAIGHT, FsmStateType.HERO_ATTACK, FsmStateType.HERO_IDLE], states);
        Assert.Equal(10, hero.Position.x);
        // The same id again is ignored even without a delay, and x stays at 10.
        hero.SetWalkStraightVec(901, new(2, 0), 0);
        Run(hero, 2);
        Assert.Equal(10, hero.Position.x);
    }

    [Fact]
    public void A_monster_fights_once_it_is_born()
    {
        var born = new List<int>();
        // Any other message would add -1, so the final [2] proves one completed birth and nothing
        // else dispatched.
        Host.Dispatched = (name, id) => born.Add(name == "MONSTER_BORNING_COMPLETE" ? id : -1);
        var monster = AddMonster(16, 15, 2);
        Assert.Equal(1.5f, monster.GetBornTime());
        Run(monster, 1);
        // Ten steps of 0.1 leave 0.5 of the 1.5 seconds; rounding hides the float error.
        Assert.Equal((0.5f, true), (MathF.Round(monster.GetBornTime(), 2), monster.Borning));
        Run(monster, 1);
        Assert.Equal((0, false), (monster.GetBornTime(), monster.Borning));
        Assert.Equal([2], born);
        Assert.Equal(FsmStateType.MONSTER_SEARCH, monster.CurFsmStateType);
    }

    [Fact]
    public void A_monster_hates_the_first_hero_in_sight_but_no_hiding_one()
    {
        // The first hero is the farther one, 4 away against 2, and has the higher id. Neither
        // nearness nor a low id can explain why it is chosen.
        Hero first = AddHero(20, 15, 1002), second = AddHero(18, 15, 1001);
        var monster = AddMonster(16, 15);
        Run(monster, 0.3f);
        Assert.Same(first, monster.HateManager!.Target);
        first.Hiding = true;
        // With its hates cleared the monster has to choose anew, and hiding now rules out the
        // first hero.
        monster.HateManager.ClearAllHates();
        Run(monster, 0.6f);
        Assert.Same(second, monster.HateManager.Target);
    }

    [Fact]
    public void A_monster_drawn_away_walks_home_and_heals_before_it_fights_again()
    {
        var monster = AddMonster(16, 15);
        Run(monster, 0.2f);
        monster.SetPosition(new(22, 15));
        monster.SetNatureBaseValue(NatureType.PRO_HP, 40);
        // The monster starts 6 away from home with 40 hit points. After 2.1 seconds it has 70, so
        // it heals on the way. After 3.6 it is home but still returning, and only a second later,
        // at full health, does it search again.
        monster.FsmManager!.SetNextFsmStateType(FsmStateType.MONSTER_RETURN);
        Run(monster, 2.1f);
        Assert.Equal(70, monster.GetHp());
        Run(monster, 1.5f);
        Assert.Equal((new(16, 15), FsmStateType.MONSTER_RETURN), (monster.Position, monster.CurFsmStateType));
        Run(monster, 1);
        Assert.Equal((100, FsmStateType.MONSTER_SEARCH), (monster.GetHp(), monster.CurFsmStateType));
    }

    [Fact]
    public void A_replaced_monster_keeps_its_attributes_and_a_stopped_one_does_not()
    {
        // Growth has to be set before the monsters are made. It turns 100 hit points into 150 but
        // leaves the speed at 20000.
        dungeon.SetMonsterGrowth(1.5f);
        Monster replaced = AddMonster(16, 15), stopped = AddMonster(17, 15);
        replaced.StopFighttingByReplease();
        stopped.StopFighting();
        Assert.Equal((150, 20000, 0), (replaced.GetMaxHp(), replaced.GetNatureValue(NatureType.PRO_SPD), stopped.GetMaxHp()));
    }

    /// <summary>
    /// The state is DEAD in both rows, but the attributes are still there after 0.1 seconds and
    /// gone after 0.4. Revive has to restore a full fighter from either condition.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 1000)] // before the death has taken effect
    [InlineData(0.4f, 0)]
    public void A_revived_hero_fights_with_all_its_skills(float deadFor, long maxHp)
    {
        AddMonster(30, 15);
        var hero = AddHero(8, 15);
        dungeon.Start();
        hero.UpdateHp(DamageType.Skill, -5000, null);
        Run(hero, deadFor);
        Assert.Equal((FsmStateType.DEAD, maxHp), (hero.CurFsmStateType, hero.GetMaxHp()));
        hero.Revive();
        Run(hero, 0.1f);
        Assert.Equal((FsmStateType.HERO_IDLE, true, 1000), (hero.CurFsmStateType, hero.InBattle, hero.GetHp()));
        Assert.NotNull(hero.SkillManager!.GetSkill(5001));
        Assert.NotNull(hero.MarkManager);
        // The skill must get into the ready list without a call to AddSkill, so it depends on
        // triggers that work again after the revival.
        Run(hero, 2);
        Assert.True(hero.SkillEngine!.InReadyList(5001), "its triggers hear events again");
    }
}
