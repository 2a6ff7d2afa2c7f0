/*
 * Applies NatureBuff to PRO_BURN_MORE, without any override.
 */
namespace ZoneServerLib;

public sealed class AddBurnMoreDamageBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_BURN_MORE);
