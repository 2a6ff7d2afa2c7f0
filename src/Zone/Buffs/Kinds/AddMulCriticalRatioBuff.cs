/*
 * Lets PiledNatureBuff handle PRO_MUL_CRI, piles included.
 */
namespace ZoneServerLib;

public sealed class AddMulCriticalRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : PiledNatureBuff(by, on, level, row, NatureType.PRO_MUL_CRI);
