/*
 * Changes PRO_FLEE_FIN_RATIO through NatureBuff, not through NatureRatioBuff.
 */
namespace ZoneServerLib;

public sealed class AddFinalFleeRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_FLEE_FIN_RATIO);
