/*
 * Checks what a hit or a cure does to a fighter. The target starts with 1000 hit points, and the
 * natures set on caster and target change the amount. Hit calls OnHit directly and returns the
 * damage dealt, while DoSpecDamage takes an extra parameter that travels on to the news of a kill.
 * Listeners on a fighter's dispatcher show which messages a hit sends. Ratios count in
 * ten-thousandths.
 */
namespace Zone.Tests.Objects;

public class HitTests : ZoneTest
{
    readonly Fighter caster = new() { InBattle = true, IsAttacker = true };
    readonly Fighter target = new() { InBattle = true };

    public HitTests()
    {
        caster.SetInstanceId(1);
        target.SetInstanceId(2);
        target.SetNatureBaseValue(NatureType.PRO_MAX_HP, 1000);
        target.SetNatureBaseValue(NatureType.PRO_HP, 1000);
    }

    long Hit(DamageType type, long damage, float multiple = 1) => target.OnHit(caster, type, damage, out _, multiple);

    [Fact]
    public void Bonuses_and_reductions_apply_in_their_order()
    {
        caster.SetNatureBaseValue(NatureType.PRO_DAM, 5000);
        caster.SetNatureBaseValue(NatureType.PRO_ADD_DAMAGE_VALUE, 10);
        caster.SetNatureBaseValue(NatureType.PRO_ADAM, 10000);
        target.SetNatureBaseValue(NatureType.PRO_RDC_DMG_RATIO, 5000);
        target.SetNatureBaseValue(NatureType.PRO_ADD_DMG, 7);
        // ((100 * 1.5 + 10) * 2) / 2 + 7
        Assert.Equal(167, Hit(DamageType.Normal, 100));
        Assert.Equal(833, target.GetHp());
    }

    [Fact]
    public void A_one_time_bonus_counts_once()
    {
        caster.SetNatureBaseValue(NatureType.PRO_ADD_DAMAGE_VALUE_ONCE, 30);
        target.SetNatureBaseValue(NatureType.PRO_FIXED_DAM_ONCE, 5);
        // The tuple is evaluated from left to right: the first hit takes 10 + 30 + 5 = 45 and uses
        // up both bonuses, so the second is back at 10.
        Assert.Equal((45, 10), (Hit(DamageType.Skill, 10), Hit(DamageType.Skill, 10)));
    }

    [Theory]
    [InlineData(40, 60, 1000, false)]
    [InlineData(100, 0, 1000, true)] // as much as the shield holds breaks it
    [InlineData(130, 0, 970, true)]
    public void A_shield_takes_the_hit_first(int damage, long shield, long hp, bool breaks)
    {
        var broken = false;
        target.GetDispatcher()!.AddListener(TriggerMessageType.ShieldBreakUp, _ => broken = true);
        target.AddNatureAddedValue(NatureType.PRO_SHIELD_HP, 100, false);
        // The result is the full damage, including what the shield absorbed.
        Assert.Equal(damage, Hit(DamageType.Skill, damage));
        Assert.Equal((shield, hp, breaks), (target.GetNatureValue(NatureType.PRO_SHIELD_HP), target.GetHp(), broken));
    }

    [Fact]
    public void A_landed_hit_takes_at_least_one_point()
    {
        target.SetNatureBaseValue(NatureType.PRO_RDC_DMG_RATIO, 20000);
        // A reduction of 200 percent would push the damage below zero, and 5 * 0.01 would round
        // down to nothing, yet both hits count 1. A hit of 0 stays 0.
        Assert.Equal((1, 1, 0), (Hit(DamageType.Skill, 500), Hit(DamageType.Skill, 5, 0.01f), Hit(DamageType.Thorns, 0)));
    }

    [Fact]
    public void A_deadly_hit_names_the_killer_and_tells_the_caster()
    {
        KillEnemyTriMsg? news = null;
        caster.GetDispatcher()!.AddListener(TriggerMessageType.KillEnemy, param => news = (KillEnemyTriMsg?)param);
        target.DoSpecDamage(caster, DamageType.Poison, 1000, 77);
        Assert.True(target.IsDead);
        Assert.Equal((1, 1, 2, 77), (target.KillerId, news!.KillerInstanceId, news.DeadInstanceId, (int)news.Param!));
        // A dead target takes nothing more.
        Assert.Equal(0, Hit(DamageType.Normal, 10));
    }

    [Fact]
    public void Only_others_count_as_attackers_and_poison_as_no_attack()
    {
        var heard = new List<TriggerMessageType>();
        foreach (var type in new[] { TriggerMessageType.AnySkillDamage, TriggerMessageType.DamageTotal, TriggerMessageType.DamageOnce })
            target.GetDispatcher()!.AddListener(type, _ => heard.Add(type));
        target.DoSpecDamage(caster, DamageType.Poison, 5, null);
        Assert.Empty(heard);
        target.DoSpecDamage(target, DamageType.Skill, 5, null);
        // The list keeps growing over the three hits. Damage to oneself sends the first two
        // messages but not DamageOnce, which needs another fighter as the source.
        Assert.Equal([TriggerMessageType.AnySkillDamage, TriggerMessageType.DamageTotal], heard);
        target.DoSpecDamage(caster, DamageType.Skill, 5, null);
        Assert.Equal(TriggerMessageType.DamageOnce, heard[^1]);
    }

    [Fact]
    public void Healing_grows_by_added_bonuses_and_can_be_cancelled()
    {
        target.SetNatureBaseValue(NatureType.PRO_HP, 100);
        target.SetNatureAddedValue(NatureType.PRO_CURE, 5000);
        caster.SetNatureAddedValue(NatureType.PRO_CURE_ENHANCE_ONCE, 10000);
        target.DoCure(caster, 100, false);
        // 100 * 1.5 * 2 = 300 on top of 100. The doubling is used up, so the next cure brings only
        // 150.
        Assert.Equal(400, target.GetHp());
        target.DoCure(caster, 100, false);
        Assert.Equal(550, target.GetHp());
        target.SetNatureAddedValue(NatureType.PRP_CURE_ENHANCE_FIXED, -200);
        target.DoCure(caster, 100, false);
        // The fixed -200 outweighs the cure of 150, and a cure below zero must not cost hit
        // points.
        Assert.Equal(550, target.GetHp());
    }
}
