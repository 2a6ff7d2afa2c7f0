/*
 * Lowers the owner's PRO_NORMAL_ATK by a flat amount through NatureLossBuff.
 */
namespace ZoneServerLib;

public sealed class ReduceNormalAttackBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureLossBuff(by, on, level, row, NatureType.PRO_NORMAL_ATK);
