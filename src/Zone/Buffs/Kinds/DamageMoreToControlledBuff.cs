/*
 * Changes PRO_DAM_TO_CTR through plain NatureBuff, without ControlReactionBuff.
 */
namespace ZoneServerLib;

public sealed class DamageMoreToControlledBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_DAM_TO_CTR);
