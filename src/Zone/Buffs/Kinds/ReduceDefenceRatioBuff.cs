/*
 * Lowers the owner's PRO_DEF ratio through NatureRatioLossBuff until it ends.
 */
namespace ZoneServerLib;

public sealed class ReduceDefenceRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureRatioLossBuff(by, on, level, row, NatureType.PRO_DEF);
