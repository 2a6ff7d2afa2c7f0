/*
 * Supplies PRO_POISON_MORE to NatureBuff and leaves the rest inherited.
 */
namespace ZoneServerLib;

public sealed class AddPoisonMoreDamage(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_POISON_MORE);
