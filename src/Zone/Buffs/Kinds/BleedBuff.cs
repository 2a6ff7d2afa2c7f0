/*
 * Causes periodic damage of type Bleed, with timing and amount from PeriodicDamageBuff.
 */
namespace ZoneServerLib;

public sealed class BleedBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : PeriodicDamageBuff(by, on, level, row, DamageType.Bleed);
