/*
 * Runs PRO_CRI_RATE through PiledNatureBuff, whose handling of piles is kept as it is.
 */
namespace ZoneServerLib;

public sealed class AddCriticalRateBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : PiledNatureBuff(by, on, level, row, NatureType.PRO_CRI_RATE);
