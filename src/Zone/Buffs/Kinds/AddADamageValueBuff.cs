/*
 * Hands PRO_ADD_DAMAGE_VALUE to NatureBuff, whose inherited code does the rest.
 */
namespace ZoneServerLib;

public sealed class AddADamageValueBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_ADD_DAMAGE_VALUE);
