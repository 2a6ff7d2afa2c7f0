/*
 * Changes PRP_CURE_ENHANCE_FIXED with NatureBuff's inherited amount.
 */
namespace ZoneServerLib;

public sealed class EnhanceFixedCureBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRP_CURE_ENHANCE_FIXED);
