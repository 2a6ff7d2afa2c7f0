/*
 * Selects PRO_BECURED_ENHANCE for NatureBuff, and inherits amount and ending unchanged.
 */
namespace ZoneServerLib;

public sealed class AddBeCuredEnhanceBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_BECURED_ENHANCE);
