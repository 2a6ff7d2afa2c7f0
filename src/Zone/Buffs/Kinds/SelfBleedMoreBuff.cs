/*
 * Raises the owner's PRO_BLEED_ADD_MORE by NatureBuff's default amount while it runs.
 */
namespace ZoneServerLib;

public sealed class SelfBleedMoreBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_BLEED_ADD_MORE);
