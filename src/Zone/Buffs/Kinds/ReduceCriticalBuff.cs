/*
 * Lowers the owner's PRO_CRI by a flat amount through NatureLossBuff.
 */
namespace ZoneServerLib;

public sealed class ReduceCriticalBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureLossBuff(by, on, level, row, NatureType.PRO_CRI);
