/*
 * Puts NatureBuff to work on PRO_EXTRA_DAMAGE; the amount is the inherited one.
 */
namespace ZoneServerLib;

public sealed class AddCasterNatureRatioExtraDamageBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_EXTRA_DAMAGE);
