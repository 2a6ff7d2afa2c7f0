namespace ZoneServerLib;

public static partial class BuffFactory
{
    static BaseBuff? CreateEnhancement(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel) =>
        buffModel.BuffType switch
        {
            BuffType.EnhanceFixedCure => new EnhanceFixedCureBuff(caster, owner, skillLevel, buffModel),
            BuffType.SelfBurnMore => new SelfBurnMoreBuff(caster, owner, skillLevel, buffModel),
            BuffType.SelfBleedMore => new SelfBleedMoreBuff(caster, owner, skillLevel, buffModel),
            BuffType.SelfPositionMore => new SelfPoisionMoreBuff(caster, owner, skillLevel, buffModel),
            BuffType.SelfPositionReduce => new SelfPositionReduceBuff(caster, owner, skillLevel, buffModel),
            BuffType.EnchangeCure => new EnchanceCureBuff(caster, owner, skillLevel, buffModel),
            BuffType.EnhanceDamageOnEnemyAllAlive => new EnhanceDamageOnEnemyAllAliveBuff(caster, owner, skillLevel, buffModel),
            BuffType.EnhanceCriticalRatioOnHpGreater => new EnhanceCriticalRatioOnFullHpBuff(caster, owner, skillLevel, buffModel),
            BuffType.EnhanceDamageRatioOnFullHp => new EnhanceDamageRatioOnFullHpBuff(caster, owner, skillLevel, buffModel),
            BuffType.EnhanceAtkRatioOnHpRatioGT => new EnhanceAtkRatioOnHpRatioGTBuff(caster, owner, skillLevel, buffModel),
            BuffType.EnhanceBeenCureOnHpLess => new EnhanceBeenCureOnHpLessBuff(caster, owner, skillLevel, buffModel),
            BuffType.EnhanceCureEffectOnTargetHpLess => new EnhanceCureEffectOnTargetHpLessBuff(caster, owner, skillLevel, buffModel),
            BuffType.EnhanceAtkByAllyCount => new EnhanceAtkByAllyCountBuff(caster, owner, skillLevel, buffModel),
            BuffType.EnhanceDefenceRatioByAllyCount => new EnhanceDefenceRatioByAllyCountBuff(caster, owner, skillLevel, buffModel),
            BuffType.EnhanceAtkByEnemyCount => new EnhanceAtkByEnemyCountBuff(caster, owner, skillLevel, buffModel),
            BuffType.OnSkillDamageAngry => new OnSkillDamageAngry(caster, owner, skillLevel, buffModel),
            BuffType.NextAttackCriticalPerNSec => new NextAttackCriticalPerNSecBuff(caster, owner, skillLevel, buffModel),
            BuffType.RefuseControlBuffNature => new RefuseControlBuffNatureBuff(caster, owner, skillLevel, buffModel),
            BuffType.DrowHate => new DrowHateBuff(caster, owner, skillLevel, buffModel),
            _ => null,
        };
}
