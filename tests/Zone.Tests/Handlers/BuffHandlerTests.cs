/*
 * Runs trigger handlers that give, move, lengthen or count buffs, or heal by them, and checks the
 * fighters afterwards. A test first records on the rule what the event would have noted, such as a
 * critical hit or a death, then creates a handler from its type and parameter text and calls
 * Handle. Buffs given this way are only queued, so the results are read after an update of the
 * target's buff manager. The constructor loads three like debuffs and gives the hero skill 1 at
 * level 3.
 */
using System.Linq;
using Zone.Tests.Triggers;

namespace Zone.Tests.Handlers;

public class BuffHandlerTests : HandlerTest
{
    public BuffHandlerTests()
    {
        Load("Buff", string.Concat(new[] { 301, 302, 303 }.Select(id =>
            $"<t id='{id}' BuffType='20' OverlayType='3' s='10' n='1000' SpecConType='0' RefuseReplaceType='0' Debuff='1' CleanUp='1'/>")));
        Load("Skill", "<t id='1' Type='101' EffectList='1'/>");
        hero.SkillManager!.Add(1, 3);
    }

    static SkillModel Skill => SkillLibrary.GetSkillModel(1)!;

    /// <summary>
    /// Starts what is queued before listing, so calling it changes the fighter. Ids come in the
    /// order of the manager's list, without buffs that have ended.
    /// </summary>
    static string Buffs(FieldObject fighter)
    {
        fighter.BuffManager!.Update(0);
        return string.Join(' ', fighter.BuffManager.GetBuffList().Where(buff => !buff.IsEnd).Select(buff => buff.Id));
    }

    void Critical(FieldObject target) => rule.RecordParam(TriggerParamKey.Critical, new CriticalTriMsg(Skill, target, 2000));

    /// <summary>
    /// The bare trigger has neither owner nor notes, and Handle must still return without throwing.
    /// Only None may yield the plain base handler, so a type that the factory does not know fails
    /// here.
    /// </summary>
    [Fact]
    public void Every_handler_has_a_kind_that_stands_a_trigger_without_notes_or_owner()
    {
        foreach (var type in Enum.GetValues<TriggerHandlerType>())
            foreach (var acting in new[] { rule, new BaseTrigger() })
            {
                var kind = TriggerHandlerFactory.CreateTriggerHandler(acting, type, type == TriggerHandlerType.Flash2EnemyBack ? "1:1" : "1");
                Assert.Equal(type == TriggerHandlerType.None, kind.GetType() == typeof(BaseTriHdl));
                kind.Handle();
            }
    }

    [Fact]
    public void Critical_hits_climb_a_ladder_of_buffs_one_step_a_frame()
    {
        var monster = AddMonster(1);
        Critical(monster);
        var ladder = Create(TriggerHandlerType.CriticalTargetAddBuffOverlay, "301:302:303");
        var steps = new List<string>();
        for (var i = 0; i < 5; i++)
        {
            ladder.Handle();
            // The second call falls in the same frame and must not climb; the dungeon's update
            // below opens the next frame. On the last step, 303, the ladder stays.
            ladder.Handle();
            steps.Add(Buffs(monster));
            dungeon.Update(0);
        }
        Assert.Equal(["301", "302", "303", "303", "303"], steps);
    }

    [Fact]
    public void The_buff_of_a_critical_hit_has_the_higher_level()
    {
        var monster = AddMonster(1);
        Critical(monster);
        // With s='1:0' the duration equals the level, so S shows which level was used.
        Load("Buff", "<t id='5' BuffType='20' OverlayType='3' s='1:0' SpecConType='0'/>");
        Create(TriggerHandlerType.CriticalTargetAddBuff, "5").Handle();
        // No growth was noted for the first buff, which took the skill's level 3. Now 5 is the
        // higher of the two and wins.
        rule.RecordFixedParam(TriggerParamKey.CreatedBySkillLevelGrowth, 5);
        Create(TriggerHandlerType.CriticalTargetAddBuff, "5").Handle();
        monster.BuffManager!.Update(0);
        Assert.Equal([3, 5], monster.BuffManager.GetBuffList().Select(buff => buff.S));
    }

    [Fact]
    public void A_random_buff_goes_to_whom_the_event_is_about()
    {
        var (target, attacker) = (AddMonster(1), AddMonster(2));
        // A list with a single entry gives nothing: these rows let equal buffs stand side by side,
        // yet one 301 is expected, from the next handler.
        Create(TriggerHandlerType.RandomGetBuff, "5:301").Handle();
        Create(TriggerHandlerType.RandomGetBuff, "5:301|5:301").Handle();
        Critical(target);
        // Weight 0 is never drawn, so 302 is certain, and it goes to the target of the critical
        // hit.
        Create(TriggerHandlerType.RandomGetBuff, "0:303|5:302").Handle();
        // With body damage noted, the buff goes to the hero instead, and the attacker becomes its
        // caster.
        rule.RecordParam(TriggerParamKey.BodyDamage, new BodyDamageMsg(attacker, 1));
        Create(TriggerHandlerType.RandomGetBuff, "5:303|5:303").Handle();
        Assert.Equal(("302", "301 303"), (Buffs(target), Buffs(hero)));
        Assert.Equal(attacker, hero.BuffManager!.GetBuff(303)!.Caster);
    }

    [Fact]
    public void The_buffs_of_the_dead_pass_to_those_around_it()
    {
        var (dead, near, far) = (AddMonster(10), AddMonster(12), AddMonster(2));
        dead.AddBuff(hero, 302, 1);
        dead.AddBuff(hero, 303, 1);
        dead.BuffManager!.Update(0);
        dead.SetNatureBaseValue(NatureType.PRO_HP, 0);
        dead.CheckDead();
        rule.RecordParam(TriggerParamKey.FieldObjectDead, dead);
        // The dead monster stands at 10, so with a range of 3 the one at 12 is reached and the one
        // at 2 is not. The first handler passes on buffs of type 20, the second adds 301 after
        // them.
        Create(TriggerHandlerType.MoveKilleEnemyTypeBuffToRangeEnemy, "3:20").Handle();
        Create(TriggerHandlerType.DeadFieldObjectRangeEnemyAddBuff, "3:301").Handle();
        Assert.Equal(("302 303 301", ""), (Buffs(near), Buffs(far)));
    }

    [Fact]
    public void Healing_is_reckoned_in_single_precision()
    {
        hero.SetNatureBaseValue(NatureType.PRO_MAX_HP, 10000);
        hero.SetNatureBaseValue(NatureType.PRO_HP, 1);
        foreach (var id in new[] { 301, 302, 303 })
            hero.AddBuff(hero, id, 1);
        hero.BuffManager!.Update(0);
        rule.RecordParam(TriggerParamKey.OnceDamage, null);
        Create(TriggerHandlerType.CureMaxHpRatioByDebuffCount, "500").Handle();
        // Three debuffs at 500 of 10000 would heal 1500, but the product in single precision falls
        // just short and is cut to 1499.
        Assert.Equal(1 + 1499, hero.GetHp());
        Critical(hero);
        Create(TriggerHandlerType.CriticalDamageCureRatio, "5000").Handle();
        Assert.Equal(1500 + (int)(2000 * 0.0001f * 5000), hero.GetHp());
    }

    /// <summary>
    /// 2500 of 10000 adds a quarter: 1000 becomes 1250, while 3.75 is cut back to 3.
    /// </summary>
    [Theory]
    [InlineData(1000, 1250)]
    [InlineData(3, 3)]
    public void A_cast_buff_cures_more_by_a_share(int before, int after)
    {
        hero.AddBuff(hero, 301, 1);
        hero.BuffManager!.Update(0);
        var buff = hero.BuffManager.GetBuff(301)!;
        buff.SetParamN(before);
        rule.RecordParam(TriggerParamKey.BuildCastBuffKey(301), buff);
        Create(TriggerHandlerType.EnhanceCastedBuffCure, "301:2500").Handle();
        // No buff is noted under the key of 302, so this one must change nothing.
        Create(TriggerHandlerType.EnhanceCastedBuffCure, "302:2500").Handle();
        Assert.Equal(after, buff.N);
    }

    [Theory]
    [InlineData(TriggerHandlerType.EnhanceTypeBuffTime)]
    [InlineData(TriggerHandlerType.CriticalTargetEnhanceTypeBuffTime)]
    public void A_type_that_is_no_number_leaves_the_time(TriggerHandlerType type)
    {
        Load("Buff", "<t id='5' BuffType='0' OverlayType='3' s='1' SpecConType='0'/>");
        hero.AddBuff(hero, 5, 1);
        hero.BuffManager!.Update(0);
        Critical(hero);
        Create(type, "x:5").Handle();
        // The text x counts as type 0, which is the type of this buff, so its second grows by 5 to
        // 6.
        Assert.Equal(6, hero.BuffManager.GetBuff(5)!.S);
    }

    [Fact]
    public void Only_hit_targets_below_the_share_of_hit_points_get_the_buff()
    {
        var (half, less) = (AddMonster(1), AddMonster(2));
        foreach (var (monster, hp) in new[] { (half, 500), (less, 499) })
        {
            monster.SetNatureBaseValue(NatureType.PRO_MAX_HP, 1000);
            monster.SetNatureBaseValue(NatureType.PRO_HP, hp);
        }
        rule.RecordParam(TriggerParamKey.BuildSkillTypeHitKey(101), new SkillHitMsg(Skill, [half, less]));
        // 5000 of 10000 is half of the 1000 hit points. Exactly 500 is not below it, 499 is; 101
        // is the type of the skill that hit.
        Create(TriggerHandlerType.SkillTypeHitTargetLessHpAddBuff, "5000:101:301").Handle();
        Assert.Equal(("", "301"), (Buffs(half), Buffs(less)));
    }

    [Fact]
    public void Poison_adds_damage_once_a_frame_for_each_target_in_turn()
    {
        Load("Buff", $"<t id='9' BuffType='{(int)BuffType.Poison}' OverlayType='3' s='10' SpecConType='0'/>");
        var poison = Create(TriggerHandlerType.DoExtraDamageByPoisonBuffCountTriHdl, "10:5");
        var monsters = new[] { AddMonster(1), AddMonster(2) };
        foreach (var monster in monsters)
        {
            monster.AddBuff(hero, 9, 1);
            monster.AddBuff(hero, 9, 1);
            monster.BuffManager!.Update(0);
            rule.RecordParam(TriggerParamKey.AnySkillDoDamage, new DoDamageTriMsg(1, 1, monster));
            poison.Handle();
            // Repeating it in the same frame adds nothing for this target, yet the next monster
            // still gets its own 30 without a new frame.
            poison.Handle();
        }
        Assert.Equal([30, 30], monsters.Select(monster => monster.GetNatureValue(NatureType.PRO_EXTRA_DAMAGE_ONCE)));
    }

    [Theory]
    [InlineData(3f, true)] // soul bones note their growth as a real number
    [InlineData(2.5f, false)]
    public void A_ring_trigger_gives_way_to_another_of_a_whole_level(float level, bool replaced)
    {
        Load("TriggerCreatedBySoulRing", "<t id='1'/><t id='2'/>");
        hero.AddTrigger(new TriggerCreatedBySoulRing(hero, 1, 3));
        rule.RecordFixedParam(TriggerParamKey.CreatedBySkillLevel, level);
        Create(TriggerHandlerType.OwnerReplaceTriggerCreateBySoulRing, "1:2").Handle();
        // The exchange shows only after the trigger manager's update. RemoveTrigger then serves as
        // the probe, since it tells whether the trigger was there.
        hero.TriggerMng!.Update(0);
        Assert.Equal((!replaced, replaced), (hero.RemoveTrigger(1), hero.RemoveTrigger(2)));
    }

    [Fact]
    public void One_trigger_calls_another_by_its_id()
    {
        var called = new TestTrigger(hero, TriggerMessageType.TriggerTriggerd, "TriggerCondition_1='63'", ready: true);
        // The called trigger answers to id 1, so a message with id 2 must pass it by.
        Create(TriggerHandlerType.TriggerTriggeredMsg, "2").Handle();
        Assert.Equal(0, called.Fired);
        Create(TriggerHandlerType.TriggerTriggeredMsg, "1").Handle();
        Assert.Equal(1, called.Fired);
    }
}
