/*
 * Reacts to control through ControlReactionBuff, with PRO_DAM_IN_CTR as its nature.
 */
namespace ZoneServerLib;

public sealed class DamageMoreInControlBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : ControlReactionBuff(by, on, level, row, NatureType.PRO_DAM_IN_CTR);
