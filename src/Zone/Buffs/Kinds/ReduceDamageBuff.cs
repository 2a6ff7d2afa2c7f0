/*
 * Raises the owner's PRO_RDC_DMG while it runs.
 */
namespace ZoneServerLib;

public sealed class ReduceDamageBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : NatureBuff(by, on, level, row, NatureType.PRO_RDC_DMG)
{
    /// <summary>
    /// Replaces the default c for both Start and End.
    /// </summary>
    protected override int Amount => m;
}
