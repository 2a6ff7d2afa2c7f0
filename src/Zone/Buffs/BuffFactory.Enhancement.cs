/*
 * Maps the types that strengthen damage, critical, attack, defence or cures, often under a
 * condition on hit points or on the number of allies or enemies, to their classes. CreateBuff asks
 * it second, right after the reductions. It only chooses the class; the conditions in the type
 * names are not tested here, so a buff is made whether or not its condition holds at that moment.
 */
namespace ZoneServerLib;

public static partial class BuffFactory
{
    /// <summary>
    /// Several pairs differ in spelling or wording, and the enum member on the left decides.
    /// SelfPositionMore makes a SelfPoisionMoreBuff, EnchangeCure an EnchanceCureBuff, and
    /// EnhanceCriticalRatioOnHpGreater an EnhanceCriticalRatioOnFullHpBuff.
    /// </summary>
    static BaseBuff? CreateEnhancement(FieldObject by, FieldObject on, int level, BuffModel row) =>
        row.BuffType switch
        {
            BuffType.EnhanceFixedCure => new EnhanceFixedCureBuff(by, on, level, row),
            BuffType.SelfBurnMore => new SelfBurnMoreBuff(by, on, level, row),
            BuffType.SelfBleedMore => new SelfBleedMoreBuff(by, on, level, row),
            BuffType.SelfPositionMore => new SelfPoisionMoreBuff(by, on, level, row),
            BuffType.SelfPositionReduce => new SelfPositionReduceBuff(by, on, level, row),
            BuffType.EnchangeCure => new EnchanceCureBuff(by, on, level, row),
            BuffType.EnhanceDamageOnEnemyAllAlive => new EnhanceDamageOnEnemyAllAliveBuff(by, on, level, row),
            BuffType.EnhanceCriticalRatioOnHpGreater => new EnhanceCriticalRatioOnFullHpBuff(by, on, level, row),
            BuffType.EnhanceDamageRatioOnFullHp => new EnhanceDamageRatioOnFullHpBuff(by, on, level, row),
            BuffType.EnhanceAtkRatioOnHpRatioGT => new EnhanceAtkRatioOnHpRatioGTBuff(by, on, level, row),
            BuffType.EnhanceBeenCureOnHpLess => new EnhanceBeenCureOnHpLessBuff(by, on, level, row),
            BuffType.EnhanceCureEffectOnTargetHpLess => new EnhanceCureEffectOnTargetHpLessBuff(by, on, level, row),
            BuffType.EnhanceAtkByAllyCount => new EnhanceAtkByAllyCountBuff(by, on, level, row),
            BuffType.EnhanceDefenceRatioByAllyCount => new EnhanceDefenceRatioByAllyCountBuff(by, on, level, row),
            BuffType.EnhanceAtkByEnemyCount => new EnhanceAtkByEnemyCountBuff(by, on, level, row),
            BuffType.OnSkillDamageAngry => new OnSkillDamageAngry(by, on, level, row),
            BuffType.NextAttackCriticalPerNSec => new NextAttackCriticalPerNSecBuff(by, on, level, row),
            BuffType.RefuseControlBuffNature => new RefuseControlBuffNatureBuff(by, on, level, row),
            BuffType.DrowHate => new DrowHateBuff(by, on, level, row),
            _ => null,
        };
}
