namespace ZoneServerLib;

public static partial class BuffFactory
{
    static BaseBuff? CreateReduction(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel) =>
        buffModel.BuffType switch
        {
            BuffType.ReduceAttack => new ReduceAttackBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceDefence => new ReduceDefenceBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceImp => new ReduceImpBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceArmour => new ReduceArmourBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceHit => new ReduceHitBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceFlee => new ReduceFleeBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceCritical => new ReduceCriticalBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceResistance => new ReduceResistanceBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceCure => new ReduceCureBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceNormalAttack => new ReduceNormalAttackBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceAttackRatio => new ReduceAttackRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceHitRatio => new ReduceHitRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceArmourRatio => new ReduceArmourRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceDefenceRatio => new ReduceDefenceRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.RedeuceCureRatio => new ReduceCureRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceDamage => new ReduceDamageBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceDamageRatio => new ReduceDamageRatioBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceHP => new ReduceHpBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceHpOnce => new ReduceHpOnceBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceDamageOnHpLess => new ReduceDamageOnHpLessBuff(caster, owner, skillLevel, buffModel),
            BuffType.ReduceDamageOnAllyAllAlive => new ReduceDamageOnAllyAllAliveBuff(caster, owner, skillLevel, buffModel),
            BuffType.RedeuceControlBuffTime => new RedeuceControlBuffTimeBuff(caster, owner, skillLevel, buffModel),
            _ => null,
        };
}
