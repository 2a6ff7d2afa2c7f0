/*
 * Lowers PRO_CURE by a ratio, where ReduceCureBuff uses a flat amount.
 */
namespace ZoneServerLib;

public sealed class ReduceCureRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureRatioLossBuff(by, on, level, row, NatureType.PRO_CURE);
