using System.Linq;

namespace Zone.Tests.Triggers;

public class ConditionTests : BattlefieldTest
{
    readonly TestTrigger trigger;

    public ConditionTests()
    {
        hero.InitTrigger();
        SetHp(hero, 1000, 1000);
        trigger = new(hero);
    }

    static void SetHp(FieldObject fighter, long hp, long max)
    {
        fighter.SetNatureBaseValue(NatureType.PRO_MAX_HP, max);
        fighter.SetNatureBaseValue(NatureType.PRO_HP, hp);
    }

    /// <summary>
    /// Makes a new condition on each call, so nothing a condition counts or remembers carries over,
    /// while the notes on the trigger do.
    /// </summary>
    bool Holds(TriggerCondition condition, string param = "") => trigger.Ask(condition, param).Check();

    [Fact]
    public void Every_condition_has_a_kind_that_stands_a_trigger_without_notes_or_owner()
    {
        foreach (var condition in Enum.GetValues<TriggerCondition>())
            foreach (var asking in new[] { trigger, new BaseTrigger() })
            {
                // The second trigger has neither notes nor owner. The results of Check and Update
                // are ignored, since the point is only that they don't throw.
                var kind = TriggerConditionFactory.CreateTriggerCondition(asking, condition, "1");
                // Only None may get the base kind, so a new value in the enum fails here until the
                // factory knows it.
                Assert.Equal(condition == TriggerCondition.None, kind.GetType() == typeof(BaseTriCon));
                kind.Check();
                kind.Update(0.1f);
            }
    }

    [Theory]
    [InlineData(TriggerCondition.HpRateLess, 5000, 500, 501)]
    [InlineData(TriggerCondition.HpRateLess, 3000, 299, 300)] // 3000 * 0.0001f falls short of 0.3
    [InlineData(TriggerCondition.HpRateGreater, 5000, 501, 500)]
    public void Rates_are_tested_in_single_precision(TriggerCondition condition, int rate, int holds, int fails)
    {
        // The limit itself belongs to the lower side: at 5000 of 10000, 500 HP counts as less and
        // only 501 as greater.
        hero.SetNatureBaseValue(NatureType.PRO_HP, holds);
        Assert.True(Holds(condition, $"{rate}"));
        hero.SetNatureBaseValue(NatureType.PRO_HP, fails);
        Assert.False(Holds(condition, $"{rate}"));
    }

    [Fact]
    public void Some_kinds_keep_the_rate_as_a_fraction()
    {
        // 3000 * 0.0001f of 1000 would be 299.
        foreach (var (condition, key) in new[] { (TriggerCondition.CureBuffTargetHpRateLess, TriggerParamKey.CastCureBuff), (TriggerCondition.CureTargetHpRateLess, TriggerParamKey.SkillAddCureBuff) })
        {
            // Both kinds take the one they look at from a note, each under its own key, so the
            // hero has to be recorded before the condition is asked.
            trigger.RecordParam(key, hero);
            Assert.Equal([true, false], new[] { 300, 301 }.Select(hp =>
            {
                hero.SetNatureBaseValue(NatureType.PRO_HP, hp);
                return Holds(condition, "3000");
            }));
        }
        // 5020 / 10000f of 1000 would be 501.
        Assert.Equal([false, true], new[] { 501, 502 }.Select(damage =>
        {
            trigger.RecordParam(TriggerParamKey.TotalDamage, damage);
            return Holds(TriggerCondition.DamageTotalGreaterThanHpRate, "5020");
        }));
        // The note still holds 502 from the last comparison. Each call starts with a new
        // condition, so 299 is again measured against the first step, and it is enough here, where
        // a rate kept as a fraction would ask for 300.
        Assert.True(Holds(TriggerCondition.HpRateDeclineOnce, "3000"));
        trigger.RecordParam(TriggerParamKey.TotalDamage, 299);
        Assert.True(Holds(TriggerCondition.HpRateDeclineOnce, "3000"));
    }

    [Fact]
    public void Damage_must_reach_the_next_multiple_of_its_step()
    {
        SetHp(hero, 2000, 2000);
        var decline = trigger.Ask(TriggerCondition.HpRateDeclineOnce, "5000");
        // The step is 1000. 999 falls short, 1000 reaches the first multiple and 2500 the second,
        // 2999 misses the third and 3000 reaches it. The same condition must be used throughout,
        // as it remembers which multiple comes next.
        Assert.Equal([false, true, true, false, true], Totals(decline, 999, 1000, 2500, 2999, 3000));
        SetHp(hero, 1 << 30, 1 << 30);
        // The step is 1,073,741,824, so the second multiple is 2,147,483,648, one more than an int
        // can hold. It must stay out of reach: wrapped to a negative number, it would let the
        // later totals pass.
        Assert.Equal([true, false, false], Totals(trigger.Ask(TriggerCondition.HpRateDeclineOnce, "10000"), 1_500_000_000, 1_600_000_000, int.MaxValue));

        List<bool> Totals(BaseTriCon condition, params int[] totals) => [.. Array.ConvertAll(totals, total =>
        {
            trigger.RecordParam(TriggerParamKey.TotalDamage, total);
            return condition.Check();
        })];
    }

    [Fact]
    public void Time_fires_the_trigger_by_itself_again_and_again()
    {
        // No message is sent, so updates alone must fire it. Steps of 0.5 reach 1.5 at the third
        // update, and counting from there again at the sixth.
        var timed = new TestTrigger(hero, columns: "TriggerCondition_1='4' ConditionParam_1='1.5'", ready: true);
        var fired = new List<int>();
        for (var step = 0; step < 6; step++)
        {
            timed.Update(0.5f);
            fired.Add(timed.Fired);
        }
        Assert.Equal([0, 0, 1, 1, 1, 2], fired);
    }

    [Fact]
    public void After_the_first_effect_time_must_pass()
    {
        var timed = new TestTrigger(hero, TriggerMessageType.Cured, "TriggerCondition_1='87' ConditionParam_1='5'", ready: true);
        var fired = new List<int>();
        // The first message fires at once. The waits of 0 and 4 are not yet 5, the next 1
        // completes it, and the last message comes with no time passed since. Each update runs
        // before its message, so its wait already counts.
        foreach (var wait in new[] { 0, 0, 4, 1, 0 })
        {
            timed.Update(wait);
            hero.DispatchCuredMsg();
            fired.Add(timed.Fired);
        }
        Assert.Equal([1, 1, 1, 2, 2], fired);
    }

    [Fact]
    public void Criticals_are_counted_anew_even_when_another_condition_fails()
    {
        Load("Skill", "<t id='1' EffectList='1'/>");
        var rage = new TestTrigger(hero, TriggerMessageType.Critical,
            "TriggerCondition_1='89' ConditionParam_1='3' TriggerCondition_2='25'", ready: true);
        for (var hit = 1; hit <= 6; hit++)
        {
            // The third hit completes the count while the other condition fails, so nothing fires.
            // Had the count been kept, the fourth hit would fire; it starts again and is complete
            // at the sixth.
            hero.InRealBody = hit > 3;
            hero.DispatchMessage(TriggerMessageType.Critical, new CriticalTriMsg(SkillLibrary.GetSkillModel(1)!, hero, 1));
            // Integer division gives 0 for hits 1 to 5 and 1 for hit 6.
            Assert.Equal(hit / 6, rage.Fired);
        }
    }

    [Fact]
    public void Each_monster_counts_once_for_the_deaths_of_its_generator()
    {
        Load("ZoneMonster", "<z id='301' MapId='9001'/><z id='302' MapId='9001'/>");
        // Asks for two deaths from generator 301 and one from 302.
        var deaths = trigger.Ask(TriggerCondition.MonsterAllDead, "301:2|302:1");
        var first = MonsterOf(301);
        // The repeated death of the first monster adds nothing, so 301 stands at one until its
        // second monster dies last.
        Assert.Equal([false, false, false, true], Die(first, first, MonsterOf(302), MonsterOf(301)));
        deaths.Reset();
        // After Reset the first monster counts again. A third death from 301 can't make up for the
        // missing one from 302.
        Assert.Equal([false, false, false, true], Die(first, MonsterOf(301), MonsterOf(301), MonsterOf(302)));

        Monster MonsterOf(int generator)
        {
            var monster = AddMonster(1);
            monster.SetMonsterGenerator(new(dungeon, MonsterGenLibrary.GetModelById(generator)!));
            return monster;
        }
        List<bool> Die(params Monster[] monsters) => [.. Array.ConvertAll(monsters, monster =>
        {
            trigger.RecordParam(TriggerParamKey.Dead, monster);
            return deaths.Check();
        })];
    }

    [Fact]
    public void Fewer_means_fewer_and_dead_enemies_still_count()
    {
        AddHero(1);
        AddMonster(1);
        AddMonster(2).UpdateHp(DamageType.Normal, -1, null);
        // Two allies are alive, the hero included. Despite the LE in its name the condition is
        // strict: 2 is not fewer than 2, but fewer than 3.
        Assert.Equal((false, true), (Holds(TriggerCondition.AllyAliveCountLE, "2"), Holds(TriggerCondition.AllyAliveCountLE, "3")));
        Assert.True(Holds(TriggerCondition.EnemyAliveCountEQ, "2"));
    }

    [Fact]
    public void Who_was_damaged_is_watched_until_it_leaves_the_range()
    {
        var heard = 0;
        hero.GetDispatcher()!.AddListener(TriggerMessageType.TargetHpRateGreaterCheckFail, _ => heard++);
        var monster = AddMonster(1);
        SetHp(monster, 500, 1000);
        var condition = trigger.Ask(TriggerCondition.TargetHpRateGreater, "5000");
        trigger.RecordParam(TriggerParamKey.AnySkillDoDamage, new DoDamageTriMsg(1, 1, monster));
        // Exactly half of the HP still holds here, and this check comes before the updates below,
        // which need a target to watch.
        Assert.True(condition.Check());
        var counts = new List<int>();
        foreach (var hp in new[] { 500, 500, 499, 499, 500 })
        {
            monster.SetNatureBaseValue(NatureType.PRO_HP, hp);
            condition.Update(0.1f);
            counts.Add(heard);
        }
        // One message has been heard by the end of the first update. A further update at 500 adds
        // none, each of the two at 499 adds one, and the return to 500 adds none.
        Assert.Equal([1, 1, 2, 3, 3], counts);
    }

    [Fact]
    public void Only_damage_over_time_counts_as_a_kill_by_a_buff()
    {
        var holds = new List<bool>();
        // Only the first case has both the right kind of damage and the right buff. The others
        // change one of these each, and the last has no buff at all.
        foreach (var (type, buff) in new[] { (DamageType.Poison, (object?)5001), (DamageType.Skill, 5001), (DamageType.Poison, 5002), (DamageType.Poison, null) })
        {
            trigger.RecordParam(TriggerParamKey.KillEnemy, new KillEnemyTriMsg(1, 0, 2, false, type, buff));
            holds.Add(Holds(TriggerCondition.KillEnemyWithBuffDamage, "5001"));
        }
        Assert.Equal([true, false, false, false], holds);
    }

    [Fact]
    public void With_damage_done_and_to_come_each_kind_looks_at_its_own()
    {
        Load("Buff", "<t id='1' BuffType='5' OverlayType='3' s='10' SpecConType='0' Debuff='1' CleanUp='0'/>");
        var (done, next) = (AddMonster(1), AddMonster(2));
        done.AddBuff(hero, 1, 1);
        done.BuffManager!.Update(0);
        trigger.RecordParam(TriggerParamKey.AnySkillDoDamageBefore, new DoDamageTriMsg(0, 1, next));
        Assert.False(Holds(TriggerCondition.TargetHaveBuffId, "1"));
        trigger.RecordParam(TriggerParamKey.AnySkillDoDamage, new DoDamageTriMsg(5, 1, done));
        // Only the monster already damaged has the buff. The first condition looks at it, while
        // the second prefers the note of damage to come, whose target has none.
        Assert.Equal((true, false), (Holds(TriggerCondition.TargetHaveBuffId, "1"), Holds(TriggerCondition.TargetHaveTypeBuff, "1")));
        trigger.RemoveParam(TriggerParamKey.AnySkillDoDamageBefore);
        // Without the note of damage to come, the same condition falls back to the damage done.
        Assert.True(Holds(TriggerCondition.TargetHaveTypeBuff, "1"));
    }
}
