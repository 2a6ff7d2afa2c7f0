/*
 * Raises the owner's PRO_RDC_DMG_RATIO by m, not c, while it runs.
 */
namespace ZoneServerLib;

public sealed class ReduceDamageRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_RDC_DMG_RATIO)
{
    protected override int Amount => m;
}
