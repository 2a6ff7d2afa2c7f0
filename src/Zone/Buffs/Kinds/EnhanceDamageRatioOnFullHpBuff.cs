/*
 * Leaves both switching and damage handling to FullHpBuff, for PRO_DAM.
 */
namespace ZoneServerLib;

public sealed class EnhanceDamageRatioOnFullHpBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : FullHpBuff(by, on, level, row, NatureType.PRO_DAM);
