/*
 * Lowers PRO_CURE by a flat amount, where ReduceCureRatioBuff uses a ratio.
 */
namespace ZoneServerLib;

public sealed class ReduceCureBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureLossBuff(by, on, level, row, NatureType.PRO_CURE);
