/*
 * Treats PRO_CRI as a piled ratio, where AddCriticalBuff goes through NatureBuff.
 */
namespace ZoneServerLib;

public sealed class AddCriticalRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : PiledNatureRatioBuff(by, on, level, row, NatureType.PRO_CRI);
