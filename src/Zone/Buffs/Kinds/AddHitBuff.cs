/*
 * Points NatureBuff at PRO_HIT and overrides nothing.
 */
namespace ZoneServerLib;

public sealed class AddHitBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_HIT);
