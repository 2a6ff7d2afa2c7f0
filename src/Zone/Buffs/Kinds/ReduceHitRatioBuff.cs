/*
 * Lowers the owner's PRO_HIT ratio through NatureRatioLossBuff until it ends.
 */
namespace ZoneServerLib;

public sealed class ReduceHitRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureRatioLossBuff(by, on, level, row, NatureType.PRO_HIT);
