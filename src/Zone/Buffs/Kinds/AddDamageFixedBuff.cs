/*
 * Takes all behaviour from NatureBuff and names PRO_ADD_DMG as its nature.
 */
namespace ZoneServerLib;

public sealed class AddDamageFixedBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_ADD_DMG);
