/*
 * Leaves everything to NatureBuff except the choice of PRO_ARM.
 */
namespace ZoneServerLib;

public sealed class AddArmourBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_ARM);
