/*
 * Turns the raw damage of a hit into what this fighter, the victim, takes. AdjustDamage passes it
 * through three stages: the caster's bonuses, the rules of the damage type, then the victim's own
 * reductions, increases and protective buffs. A cancelled hit comes out as 0 with immune set, and
 * no stage sets immune back to false. The calculation has side effects: one-hit attributes and
 * one-time buffs are used up on the way, so a second call for the same hit may give another
 * result.
 */
namespace ZoneServerLib;

// Each step rounds down on its own, so neither their order nor their number may change.
public partial class FieldObject
{
    public long AdjustDamage(FieldObject? caster, DamageType damageType, long damage, ref bool immune)
    {
        damage = AdjustDamageByCaster(caster, damage);
        damage = AdjustDamageByType(caster, damageType, damage, ref immune);
        return AdjustDamageBySelf(damage, ref immune);
    }

    /// <summary>
    /// Each bonus is a raise of its own and truncates: two raises of 1000 turn 105 into 115 and
    /// then 126, where a single raise of 2100 would give 127. Without a caster the damage passes
    /// unchanged.
    /// </summary>
    public long AdjustDamageByCaster(FieldObject? caster, long damage)
    {
        if (caster == null) return damage;
        if (caster.GetNatureValue(NatureType.PRO_DAM_TO_CTR) is > 0 and var control && BeControlled())
            damage = Ratio.Raise(damage, control);
        // The victim's job picks which of the caster's attributes counts; a job that JobDamage
        // does not map earns no bonus.
        if (this is Hero hero && JobDamage(hero.GetJobType()) is { } type && caster.GetNatureValue(type) is > 0 and var job)
            damage = Ratio.Raise(damage, job);
        return Ratio.Raise(damage, caster.GetNatureValue(NatureType.PRO_DAM));
    }

    static NatureType? JobDamage(JobType job) => job switch
    {
        JobType.SingleAttack => NatureType.PRO_DO_JOB_DAMAGE_SINGLEATTACK,
        JobType.Tank => NatureType.PRO_DO_JOB_DAMAGE_TANK,
        JobType.Support => NatureType.PRO_DO_JOB_DAMAGE_SUPPORT,
        JobType.Control => NatureType.PRO_DO_JOB_DAMAGE_CONTROL,
        JobType.GroupAttack => NatureType.PRO_DO_JOB_DAMAGE_GROUPATTACK,
        _ => null,
    };

    public long AdjustDamageByType(FieldObject? caster, DamageType damageType, long damage, ref bool immune)
    {
        // Stands before Consume, so a cancelled hit leaves the caster's one-hit bonus unspent.
        if (CancelsHit(caster, damageType, damage))
        {
            immune = true;
            return 0;
        }
        if (damageType is DamageType.Normal or DamageType.Skill or DamageType.Body)
            damage += Consume(caster, NatureType.PRO_ADD_DAMAGE_VALUE_ONCE) + Of(caster, NatureType.PRO_ADD_DAMAGE_VALUE);
        switch (damageType)
        {
            case DamageType.Normal:
                // PRO_NORMAL_ATK joins after the raise but before the defence. With PRO_ADAM 5000,
                // PRO_NORMAL_ATK 20 and PRO_DEF_ADAM 2500, 101 becomes 151, 171 and then 128.
                damage = Ratio.Raise(damage, Of(caster, NatureType.PRO_ADAM)) + Of(caster, NatureType.PRO_NORMAL_ATK);
                return Math.Max(Ratio.Lower(damage, GetNatureValue(NatureType.PRO_DEF_ADAM)), 1);
            case DamageType.Skill:
                damage = Ratio.Raise(damage, Of(caster, NatureType.PRO_SDAM));
                return Math.Max(Ratio.Lower(damage, GetNatureValue(NatureType.PRO_DEF_SDAM)), 1);
            case DamageType.Body:
                return Ratio.Raise(damage, Of(caster, NatureType.PRO_BDAM));
            case DamageType.Bleed:
                damage += caster?.GetBuffTotal_M(BuffType.BleedMore) ?? 0;
                damage = Ratio.Raise(damage, GetNatureValue(NatureType.PRO_BLEED_ADD_MORE));
                return Ratio.Raise(damage, Of(caster, NatureType.PRO_BLEED_MORE));
            // Without the matching state on the victim, poison and burn fall through to the
            // default and keep their damage.
            case DamageType.Poison when InBuffState(BuffType.Poison) || InBuffState(BuffType.PoisonDGB):
                damage = Ratio.Raise(damage,
                    GetNatureValue(NatureType.PRO_POISON_ADD_MORE) - GetNatureValue(NatureType.PRO_POISON_REDUCE));
                return Ratio.Raise(damage, Of(caster, NatureType.PRO_POISON_MORE));
            case DamageType.Burn when InBuffState(BuffType.Burn):
                damage = Ratio.Raise(damage, GetNatureValue(NatureType.PRO_BURN_ADD_MORE));
                return Ratio.Raise(damage, Of(caster, NatureType.PRO_BURN_MORE));
            default:
                return damage;
        }
    }

    /// <summary>
    /// The tests run from left to right and stop at the first success, so the rebound buff is spent
    /// only if neither the state nor the flee roll has cancelled the skill.
    /// </summary>
    bool CancelsHit(FieldObject? caster, DamageType damageType, long damage) => damageType switch
    {
        DamageType.Normal => InBuffState(BuffType.SkillAttackDamage),
        DamageType.Skill => InBuffState(BuffType.NormalAttackDamage) || FleesSkill() || ReboundsSkillOnce(caster, damage),
        DamageType.Body => InBuffState(BuffType.NormalAttackDamage) || InBuffState(BuffType.SkillAttackDamage),
        _ => false,
    };

    bool FleesSkill() =>
        GetNatureValue(NatureType.PRO_FLEE_SKL) is > 0 and var chance && RAND.Range(1, 10000) < chance;

    bool ReboundsSkillOnce(FieldObject? caster, long damage)
    {
        if (buffManager?.GetBuffByType(BuffType.IgnoreSkillDamageAndReboundOnce) is not { } buff) return false;
        buff.OnEnd();
        // Sends back the damage as it stood before the bonuses of its type. Without a caster the
        // buff still ends and the hit is still cancelled.
        caster?.DoSpecDamage(this, DamageType.Thorns, damage, null);
        return true;
    }

    public long AdjustDamageBySelf(long damage, ref bool immune)
    {
        // Returns before any one-hit attribute of the victim is consumed.
        if (damage <= 0 || InBuffState(BuffType.Invincible))
        {
            immune = true;
            return 0;
        }
        if (GetNatureValue(NatureType.PRO_RDC_DMG_RATIO) is > 0 and var less)
            damage = (long)(damage * ((10000 - Math.Min(less, 10000)) * Ratio.Unit));
        // A PRO_RDC_DMG_RATIO of 10000 gives 0 above, yet at least 1 leaves this line, so the
        // increases below always have something to work on.
        damage = Math.Max(damage - Math.Min(GetNatureValue(NatureType.PRO_RDC_DMG), 10000), 1);
        if (GetNatureValue(NatureType.PRO_ADD_DMG_RATIO) is > 0 and var more)
            damage = (long)(damage * ((more + 10000) * Ratio.Unit));
        if (Consume(this, NatureType.PRO_ADD_DMG_ONCE) is > 0 and var once)
            damage = (long)(damage * ((once + 10000) * Ratio.Unit));
        damage += GetNatureValue(NatureType.PRO_ADD_DMG) + Consume(this, NatureType.PRO_FIXED_DAM_ONCE);
        if (GetNatureValue(NatureType.PRO_DAM_IN_CTR) is > 0 and var control && BeControlled())
            damage = Ratio.Raise(damage, control);

        if (buffManager == null) return damage;
        // A hit that is cancelled already still rolls the second chance.
        if (buffManager.GetBuffByType(BuffType.IgnoreLessDamage)?.M >= damage) damage = 0;
        if (buffManager.GetBuffByType(BuffType.IgnoreDamage)?.ProbabilityHappened() == true) damage = 0;
        // Rolled last and only for damage above the remaining hit points, so a smaller hit cannot
        // use up the escape buffs.
        if (damage > GetHp() && EscapesFromDeath(buffManager)) damage = 0;
        immune |= damage == 0;
        return damage;
    }

    static bool EscapesFromDeath(BuffManager buffs)
    {
        // One success removes all buffs of this type; if every roll fails, they stay.
        if (!buffs.GetBuffsByType(BuffType.EscapeFromDeath).Exists(buff => buff.ProbabilityHappened())) return false;
        buffs.RemoveBuffsByType(BuffType.EscapeFromDeath);
        return true;
    }

    static long Of(FieldObject? fighter, NatureType type) => fighter?.GetNatureValue(type) ?? 0;

    /// <summary>Takes an attribute that is good for one hit.</summary>
    static long Consume(FieldObject? fighter, NatureType type)
    {
        var value = Of(fighter, type);
        if (value > 0) fighter?.SetNatureBaseValue(type, 0);
        return value;
    }
}
