/*
 * Changes PRO_FLEE through NatureRatioBuff, with the inherited amount.
 */
namespace ZoneServerLib;

public sealed class AddFleeRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureRatioBuff(by, on, level, row, NatureType.PRO_FLEE);
