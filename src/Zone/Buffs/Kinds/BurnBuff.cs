/*
 * Differs from BleedBuff only in passing DamageType.Burn to PeriodicDamageBuff.
 */
namespace ZoneServerLib;

public sealed class BurnBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : PeriodicDamageBuff(by, on, level, row, DamageType.Burn);
