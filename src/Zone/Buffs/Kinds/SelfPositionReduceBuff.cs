/*
 * Raises the owner's PRO_POISON_REDUCE by NatureBuff's default amount while it runs.
 */
namespace ZoneServerLib;

public sealed class SelfPositionReduceBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_POISON_REDUCE);
