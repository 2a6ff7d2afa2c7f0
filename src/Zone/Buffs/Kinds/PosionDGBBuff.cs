/*
 * Ticks through PeriodicDamageBuff with poison damage, just as PoisonBuff does.
 */
namespace ZoneServerLib;

public sealed class PosionDGBBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : PeriodicDamageBuff(by, on, level, row, DamageType.Poison);
