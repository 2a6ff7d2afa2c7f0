/*
 * Directs NatureBuff at PRO_DEF_ADAM; start and end are inherited.
 */
namespace ZoneServerLib;

public sealed class AddDefADamBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_DEF_ADAM);
