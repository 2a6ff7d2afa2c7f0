/*
 * Maps one group of buff types to their classes, for hit, resistance, critical, maximum hit
 * points, nature ratios and a few more. CreateBuff asks this list fifth, after reductions,
 * enhancements, protections and bonuses. A match ends its search, and null sends it on to the
 * control and cure lists.
 */
namespace ZoneServerLib;

public static partial class BuffFactory
{
    /// <summary>
    /// Null means "not in this group", not a failure, so the discard arm must stay silent. The
    /// class name does not have to follow the type: BeCuredEnhanceOnTargetHpLess makes a
    /// BeCuredEnhanceOnHpLessBuff.
    /// </summary>
    static BaseBuff? CreateAttribute(FieldObject by, FieldObject on, int level, BuffModel row) =>
        row.BuffType switch
        {
            BuffType.AddHit => new AddHitBuff(by, on, level, row),
            BuffType.AddImp => new AddImpBuff(by, on, level, row),
            BuffType.AddResistance => new AddResistanceBuff(by, on, level, row),
            BuffType.AddPoisonMoreDamage => new AddPoisonMoreDamage(by, on, level, row),
            BuffType.DamageMoreToControlled => new DamageMoreToControlledBuff(by, on, level, row),
            BuffType.AddHitRatio => new AddHitRatioBuff(by, on, level, row),
            BuffType.AddImpRatio => new AddImpRatioBuff(by, on, level, row),
            BuffType.AddResRatio => new AddResRatioBuff(by, on, level, row),
            BuffType.AddMulCritical => new AddMulCriticalRatioBuff(by, on, level, row),
            BuffType.AddMaxHp => new AddMaxHpBuff(by, on, level, row),
            BuffType.AddMaxHPRatio => new AddMaxHPRatioBuff(by, on, level, row),
            BuffType.AddNatureRatioByNatureOnFullHp => new AddNatureRatioByNatureOnFullHpBuff(by, on, level, row),
            BuffType.AddNatureRatioWhileHaveNotDebuff => new AddNatureRatioWhileHaveNotDebuffBuff(by, on, level, row),
            BuffType.AddNatureRatioByTypeBuffCount => new AddNatureRatioByTypeBuffCountBuff(by, on, level, row),
            BuffType.BeCuredEnhanceOnTargetHpLess => new BeCuredEnhanceOnHpLessBuff(by, on, level, row),
            BuffType.AddNormalSkill1Energy => new AddNormalSkill1EnergyBuff(by, on, level, row),
            _ => null,
        };
}
