/*
 * Lowers the owner's PRO_ATK ratio through NatureRatioLossBuff until it ends.
 */
namespace ZoneServerLib;

public sealed class ReduceAttackRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureRatioLossBuff(by, on, level, row, NatureType.PRO_ATK);
