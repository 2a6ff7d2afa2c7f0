/*
 * Sets PRO_DAM as the nature that the inherited NatureBuff code changes.
 */
namespace ZoneServerLib;

public sealed class AddDamBuf(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_DAM);
