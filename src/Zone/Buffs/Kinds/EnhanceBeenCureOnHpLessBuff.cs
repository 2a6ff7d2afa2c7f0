/*
 * Uses LowHpBuff for PRO_BECURED_ENHANCE, on LowHpBuff's default bearer.
 */
namespace ZoneServerLib;

public sealed class EnhanceBeenCureOnHpLessBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : LowHpBuff(by, on, level, row, NatureType.PRO_BECURED_ENHANCE);
