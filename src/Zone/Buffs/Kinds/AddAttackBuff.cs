/*
 * Changes PRO_ATK by NatureBuff's own amount, with nothing overridden here.
 */
namespace ZoneServerLib;

public sealed class AddAttackBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_ATK);
