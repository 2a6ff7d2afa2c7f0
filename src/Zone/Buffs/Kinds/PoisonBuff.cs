/*
 * Deals m poison damage to its owner at each tick of PeriodicDamageBuff.
 */
namespace ZoneServerLib;

public sealed class PoisonBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : PeriodicDamageBuff(by, on, level, row, DamageType.Poison);
