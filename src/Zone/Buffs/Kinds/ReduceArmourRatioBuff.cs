/*
 * Lowers the owner's PRO_ARM ratio through NatureRatioLossBuff until it ends.
 */
namespace ZoneServerLib;

public sealed class ReduceArmourRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureRatioLossBuff(by, on, level, row, NatureType.PRO_ARM);
