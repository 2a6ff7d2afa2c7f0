/*
 * Uses NatureBuff on PRO_CRI, so no piling code is involved here.
 */
namespace ZoneServerLib;

public sealed class AddCriticalBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_CRI);
