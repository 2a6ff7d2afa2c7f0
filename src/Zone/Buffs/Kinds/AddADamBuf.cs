/*
 * Binds NatureBuff to PRO_ADAM and adds no logic of its own.
 */
namespace ZoneServerLib;

public sealed class AddADamBuf(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_ADAM);
