/*
 * Raises PRO_HIT by way of NatureRatioBuff, where AddHitBuff uses NatureBuff.
 */
namespace ZoneServerLib;

public sealed class AddHitRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureRatioBuff(by, on, level, row, NatureType.PRO_HIT);
