/*
 * Maps the types that lower attack, defence, hit, flee, cures, damage or hit points to their
 * classes. CreateBuff asks this list first for each type but None, so an entry here wins over an
 * entry for the same type in a later list. For the types of the other groups it returns null
 * without making anything.
 */
namespace ZoneServerLib;

public static partial class BuffFactory
{
    /// <summary>
    /// ReduceHP and ReduceHpOnce are different types with different classes, as are ReduceAttack
    /// and ReduceAttackRatio or ReduceDamage and ReduceDamageRatio. RedeuceCureRatio makes a
    /// ReduceCureRatioBuff, while RedeuceControlBuffTime keeps its spelling in the class name.
    /// </summary>
    static BaseBuff? CreateReduction(FieldObject by, FieldObject on, int level, BuffModel row) =>
        row.BuffType switch
        {
            BuffType.ReduceAttack => new ReduceAttackBuff(by, on, level, row),
            BuffType.ReduceDefence => new ReduceDefenceBuff(by, on, level, row),
            BuffType.ReduceImp => new ReduceImpBuff(by, on, level, row),
            BuffType.ReduceArmour => new ReduceArmourBuff(by, on, level, row),
            BuffType.ReduceHit => new ReduceHitBuff(by, on, level, row),
            BuffType.ReduceFlee => new ReduceFleeBuff(by, on, level, row),
            BuffType.ReduceCritical => new ReduceCriticalBuff(by, on, level, row),
            BuffType.ReduceResistance => new ReduceResistanceBuff(by, on, level, row),
            BuffType.ReduceCure => new ReduceCureBuff(by, on, level, row),
            BuffType.ReduceNormalAttack => new ReduceNormalAttackBuff(by, on, level, row),
            BuffType.ReduceAttackRatio => new ReduceAttackRatioBuff(by, on, level, row),
            BuffType.ReduceHitRatio => new ReduceHitRatioBuff(by, on, level, row),
            BuffType.ReduceArmourRatio => new ReduceArmourRatioBuff(by, on, level, row),
            BuffType.ReduceDefenceRatio => new ReduceDefenceRatioBuff(by, on, level, row),
            BuffType.RedeuceCureRatio => new ReduceCureRatioBuff(by, on, level, row),
            BuffType.ReduceDamage => new ReduceDamageBuff(by, on, level, row),
            BuffType.ReduceDamageRatio => new ReduceDamageRatioBuff(by, on, level, row),
            BuffType.ReduceHP => new ReduceHpBuff(by, on, level, row),
            BuffType.ReduceHpOnce => new ReduceHpOnceBuff(by, on, level, row),
            BuffType.ReduceDamageOnHpLess => new ReduceDamageOnHpLessBuff(by, on, level, row),
            BuffType.ReduceDamageOnAllyAllAlive => new ReduceDamageOnAllyAllAliveBuff(by, on, level, row),
            BuffType.RedeuceControlBuffTime => new RedeuceControlBuffTimeBuff(by, on, level, row),
            _ => null,
        };
}
