/*
 * Checks the steps before a skill takes effect, and two buffs that depend on who is around. Skill
 * loads a one-row table and returns its model; CheckSkillParam judges a request,
 * TryGetCastSkillParam picks a target, and CastSkill queues the state that performs the cast. The
 * splash searches fill a list given by the caller. The buff tests add a buff, update its manager
 * and then read the added attack.
 */
using System.Linq;

namespace Zone.Tests.Skills;

public class CastTests : BattlefieldTest
{
    readonly Hero friend;

    public CastTests() => friend = AddHero(3);

    /// <summary>
    /// The given columns complete a row whose only effect is a bare one, so a test names just what
    /// it is about.
    /// </summary>
    static SkillModel Skill(string columns, int id = 1)
    {
        Load("SkillEffect", "<t id='1'/>");
        Load("Skill", $"<t id='{id}' Type='199' EffectList='1' Energy='0' InitEnergy='0' Priority='1' {columns}/>");
        return SkillLibrary.GetSkillModel(id)!;
    }

    [Fact]
    public void A_request_may_reach_one_unit_beyond_the_range()
    {
        var place = Skill("PositionType='2' CastRange='5'");
        // The range of 5 plus one unit accepts 6 and refuses 6.01. A skill aimed at a place is
        // refused without a position.
        Assert.Equal((true, false, false), (hero.CheckSkillParam(place, new Vec2(6, 0), 0),
            hero.CheckSkillParam(place, new Vec2(6.01f, 0), 0), hero.CheckSkillParam(place, null, 0)));
        var target = Skill("PositionType='3' CastRange='3'", 2);
        // With a range of 3 a target at 5 still passes, so a target may be one unit further away
        // than a place. An id that nobody has is let through here.
        Assert.Equal((true, false, true), (hero.CheckSkillParam(target, null, AddMonster(5).InstanceId),
            hero.CheckSkillParam(target, null, AddMonster(5.1f).InstanceId), hero.CheckSkillParam(target, null, 999)));
    }

    [Fact]
    public void A_skill_that_needs_an_enemy_needs_a_living_one()
    {
        var model = Skill("PositionType='5'");
        Assert.False(hero.CheckSkillParam(model, null, 0));
        var monster = AddMonster(30);
        monster.SetNatureBaseValue(NatureType.PRO_HP, 1);
        Assert.True(hero.CheckSkillParam(model, null, 0));
        monster.SetNatureBaseValue(NatureType.PRO_HP, 0);
        // The monster counts as dead only after this check; setting the hit points does not make
        // the call itself.
        monster.CheckDead();
        Assert.False(hero.CheckSkillParam(model, null, 0));
    }

    [Fact]
    public void Who_is_taunted_aims_at_the_taunter()
    {
        // This monster is the nearest one and therefore the choice whenever no taunt applies.
        AddMonster(1);
        var taunter = AddMonster(20);
        Load("Buff", "<t id='1' BuffType='123' OverlayType='3' s='10' SpecConType='0'/>");
        var model = Skill("PositionType='3' PositionFilterType='1'");
        Assert.True(hero.TryGetCastSkillParam(model, out var near, out _));
        hero.AddBuff(taunter, 1, 1);
        hero.BuffManager!.Update(0);
        Assert.True(hero.TryGetCastSkillParam(model, out var target, out var position));
        Assert.Equal((1f, taunter, 20f), (near!.Position.x, target, position!.x));
        // The buff is not removed, but a dead taunter no longer binds the hero, and the nearest
        // enemy is chosen again.
        taunter.CheckDead();
        Assert.True(hero.TryGetCastSkillParam(model, out target, out _));
        Assert.Equal(near, target);
    }

    [Fact]
    public void Areas_find_their_side_up_to_a_count()
    {
        for (var x = 1; x < 6; x++)
            AddMonster(x);
        // A monster that is still being born stands within the radius and must not be found.
        AddMonster(2).Borning = true;
        var found = new List<FieldObject>();
        hero.GetEnemyInSplash(hero, SplashType.Circle, Vec2.zero, Vec2.right, 3, 0, 0, found, 99);
        // A distance equal to the radius of 3 is still inside.
        Assert.Equal([1f, 2f, 3f], found.ConvertAll(one => one.Position.x));
        found.Clear();
        hero.GetEnemyInSplash(hero, SplashType.Map, Vec2.zero, Vec2.right, 0, 0, 0, found, 2);
        Assert.Equal(2, found.Count);
        found.Clear();
        var monster = dungeon.MonsterList.Values.First();
        monster.GetEnemyInSplash(monster, SplashType.Map, Vec2.zero, Vec2.right, 0, 0, 0, found, 99);
        hero.GetAllyInSplash(hero, SplashType.Circle, Vec2.zero, Vec2.right, 3, 0, 0, found, 99, hero.InstanceId);
        // The list was not cleared between the last two searches: the monster's enemies are hero
        // and friend, then the ally search adds friend again and leaves out the hero by its id.
        Assert.Equal([hero, friend, friend], found);
    }

    [Fact]
    public void A_request_starts_a_cast_unless_death_goes_first()
    {
        Skill("PositionType='1'");
        hero.InitBaseBattleInfo();
        hero.InitFSM();
        // The hero does not own the skill yet, so a loaded model alone is not enough.
        Assert.False(hero.CastSkill(1, Vec2.right, Vec2.zero, 0));
        hero.SkillManager!.Add(1, 1);
        Assert.True(hero.CastSkill(1, Vec2.right, Vec2.zero, 0));
        Assert.Equal(FsmStateType.SKILL, hero.NextFsmStateType);
        // A pending death must not be replaced by the state of a cast.
        hero.FsmManager!.SetNextFsmStateType(FsmStateType.DEAD);
        Assert.False(hero.CastSkill(1, Vec2.right, Vec2.zero, 0));
    }

    [Fact]
    public void Attack_grows_with_the_number_of_allies()
    {
        Load("Buff", "<t id='1' BuffType='149' OverlayType='3' s='10' SpecConType='0' m='1000' c='1000'/>");
        AddHero(9);
        hero.AddBuff(hero, 1, 1);
        hero.BuffManager!.Update(0);
        // Two other heroes bring 100 each on top of 1000.
        Assert.Equal(1200, hero.GetNatureAddedValue(NatureType.PRO_ATK));
        dungeon.HeroList.Remove(friend.InstanceId);
        hero.BuffManager.Update(0.1f);
        // The heroes are not counted again at every update, so the old value stays until the clock
        // has moved on.
        Assert.Equal(1200, hero.GetNatureAddedValue(NatureType.PRO_ATK));
        BaseApi.Tick(0.3f);
        hero.BuffManager.Update(0.1f);
        Assert.Equal(1100, hero.GetNatureAddedValue(NatureType.PRO_ATK));
        // The buff lasts 10, so this update ends it and must take back the whole bonus.
        hero.BuffManager.Update(10);
        Assert.Equal(0, hero.GetNatureAddedValue(NatureType.PRO_ATK));
    }

    [Fact]
    public void An_enemy_that_was_not_counted_takes_no_attack_along()
    {
        Load("Buff", "<t id='1' BuffType='129' OverlayType='3' s='10' SpecConType='0' c='100'/>");
        hero.InitTrigger();
        hero.AddBuff(hero, 1, 1);
        hero.BuffManager!.Update(0);
        var attack = new List<long>();
        foreach (var (message, enemies) in new[] { (TriggerMessageType.EnemyDead, 0), (TriggerMessageType.AnySkillDoDamage, 2), (TriggerMessageType.EnemyDead, 0) })
        {
            for (var i = 0; i < enemies; i++)
                AddMonster(5);
            // The monsters are added before the message, as the damage message makes the buff
            // count them.
            hero.DispatchMessage(message, friend);
            attack.Add(hero.GetNatureAddedValue(NatureType.PRO_ATK));
        }
        // A death with nothing counted must not push the attack to -100. The last step takes 100
        // away although both monsters are still in the map: the message lowers the bonus, not a
        // new count.
        Assert.Equal([0, 200, 100], attack);
    }
}
