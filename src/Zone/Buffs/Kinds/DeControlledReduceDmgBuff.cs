/*
 * Shares ControlReactionBuff with DamageMoreInControlBuff, but works on PRO_RDC_DMG_RATIO.
 */
namespace ZoneServerLib;

public sealed class DeControlledReduceDmgBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : ControlReactionBuff(by, on, level, row, NatureType.PRO_RDC_DMG_RATIO);
