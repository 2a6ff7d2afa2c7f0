/*
 * Runs single trigger handlers against heroes and monsters and reads back the hit points, deaths
 * or one-time damage values they leave. Each test first sets the hit points, records the message
 * under the key a handler reads where one is needed, and then calls Create and Handle. Rates count
 * in parts of 10000, and the hero, player, rule and dungeon come from the base class.
 */
namespace Zone.Tests.Handlers;

public sealed class HitPointHandlerTests : HandlerTest
{
    // The loss of 1000 of 10000 is 99 of 1000: single precision, then truncated.
    [Theory]
    [InlineData(TriggerHandlerType.AddHpRate, "5000", 800, 1000)]
    [InlineData(TriggerHandlerType.AddHpRate, "-1000", 1000, 901)]
    [InlineData(TriggerHandlerType.AddHp, "150", 800, 950)]
    [InlineData(TriggerHandlerType.AddHpWithHPRatio, "400", 250, 550)]
    [InlineData(TriggerHandlerType.ReduceHpRateRange, "2500|2500|900", 1000, 750)]
    [InlineData(TriggerHandlerType.ReduceHpRateRange, "8000|8000|500", 1000, 500)]
    [InlineData(TriggerHandlerType.ReduceCurrHpRate, "5000", 800, 400)]
    [InlineData(TriggerHandlerType.ReduceCurrHpRate, "half", 800, 800)]
    [InlineData(TriggerHandlerType.NormalAttackThorns, "2000", 1000, 800)]
    public void Hit_points_change_by_a_share_or_a_number(TriggerHandlerType type, string param, long before, long after)
    {
        // The thorns row takes its loss from this message: 2000 of 10000 of the 1000 damage is
        // 200, so 1000 falls to 800.
        rule.RecordParam(TriggerParamKey.NormalAttackDamage, new SkillDamageTriMsg(hero, 1000, DamageType.Normal));
        // The maximum is 1000, so half of it added to 800 stops at 1000. At 250 three quarters are
        // missing, and 400 heals by that share: 300, which gives 550.
        hero.SetNatureBaseValue(NatureType.PRO_HP, before);
        Create(type, param).Handle();
        Assert.Equal(after, hero.GetHp());
    }

    /// <summary>
    /// Each parameter takes at least all of the 900: for example, -20000 weighed by the missing
    /// tenth is a loss of 2000, and 10001 of 10000 is just over the whole of what is left.
    /// </summary>
    [Theory]
    [InlineData(TriggerHandlerType.AddHpRate, "-11000")]
    [InlineData(TriggerHandlerType.AddHpWithHPRatio, "-20000")]
    [InlineData(TriggerHandlerType.ReduceHpRateRange, "10001|10001|2000")]
    [InlineData(TriggerHandlerType.ReduceCurrHpRate, "10001")]
    public void Whoever_has_none_left_dies(TriggerHandlerType type, string param)
    {
        // The state machine has to exist before the blow. No update follows, so death shows as the
        // next state.
        hero.InitFSM();
        hero.SetNatureBaseValue(NatureType.PRO_HP, 900);
        Create(type, param).Handle();
        Assert.True(hero.IsDead);
        Assert.Equal(FsmStateType.DEAD, hero.FsmManager!.NextStateType);
    }

    [Fact]
    public void Two_fighters_swap_their_shares()
    {
        var other = AddHero(3, 2);
        player.HeroMng.AddHeroList(other);
        Prepare(other, 750);
        other.SetNatureBaseValue(NatureType.PRO_MAX_HP, 3000);
        // The hero stands at 500 of 1000 and the other at 750 of 3000. Swapping a half and a
        // quarter gives 250 and 1500.
        hero.SetNatureBaseValue(NatureType.PRO_HP, 500);
        Create(TriggerHandlerType.SwitchHpRate, "2").Handle();
        Assert.Equal((250, 1500), (hero.GetHp(), other.GetHp()));
    }

    /// <summary>
    /// With 199 of 1000 all four lie below the line of 2000 in 10000, so only their kind, the buff
    /// or the limit for the frame can spare them. Two calls in one frame kill just the third; the
    /// fourth falls in the next.
    /// </summary>
    [Fact]
    public void The_weak_are_finished_off_one_a_frame_but_no_monster_and_no_invincible()
    {
        Load("Buff", $"<t id='9901' BuffType='{(int)BuffType.Invincible}' OverlayType='3' s='100' MaxPileNum='0' RefuseReplaceType='0' SpecConType='0'/>");
        List<FieldObject> hit = [AddMonster(1), AddHero(1, 2), AddHero(1, 3), AddHero(1, 4)];
        foreach (var target in hit)
            Prepare(target, 199);
        hit[1].AddBuff(hero, 9901, 1, 1);
        hit[1].BuffManager!.Update(0);
        var skill = new SkillModel(DataProperty.DataListManager.Inst.GetData("Skill", 5001)!);
        var handler = Create(TriggerHandlerType.KillSkillHitTargetOnHpLessRate, $"{(int)skill.Type}:2000");
        // The key must be built from the same skill type that the handler's parameter names, or
        // the handler would not find the hit.
        rule.RecordParam(TriggerParamKey.BuildSkillTypeHitKey((int)skill.Type), new SkillHitMsg(skill, hit));
        handler.Handle();
        handler.Handle();
        Assert.Equal([false, false, true, false], hit.ConvertAll(target => target.IsDead));
        dungeon.Update(0);
        handler.Handle();
        Assert.True(hit[3].IsDead);
    }

    /// <summary>
    /// The first target is hit twice in the same frame and still gets 52, not 104, while the second
    /// gets its own 52. The fraction of 50.9 is cut off.
    /// </summary>
    [Fact]
    public void Extra_damage_comes_once_a_frame_for_each_target()
    {
        var (a, b) = (AddHero(1, 2), AddHero(1, 3));
        Prepare(a);
        Prepare(b);
        var handler = Create(TriggerHandlerType.AnySkillDoDamageAddExtraDamage, "2:50.9");
        foreach (var target in new[] { a, a, b })
        {
            rule.RecordParam(TriggerParamKey.AnySkillDoDamage, new DoDamageTriMsg(10, 5001, target));
            handler.Handle();
        }
        Assert.Equal((52, 52), (a.GetNatureValue(NatureType.PRO_EXTRA_DAMAGE_ONCE), b.GetNatureValue(NatureType.PRO_EXTRA_DAMAGE_ONCE)));
    }

    [Fact]
    public void The_more_a_skill_reaches_the_more_it_hurts()
    {
        List<FieldObject> targets = [AddHero(1, 2), AddHero(1, 3), AddHero(1, 4)];
        rule.RecordParam(TriggerParamKey.TargetInSkillRange, new TargetInSkillRangeMsg(targets, 5001));
        Create(TriggerHandlerType.TargetInSkillRangeMoreDamageGreater, "10:0.5:90").Handle();
        Assert.All(targets, target => Assert.Equal(100, target.GetNatureValue(NatureType.PRO_FIXED_DAM_ONCE)));
    }
}
