/*
 * Keeps the single cure of CureOnceBuff, with CureByNature setting the amount.
 */
namespace ZoneServerLib;

public sealed class CureOnceByOwnerNature(FieldObject by, FieldObject on, int level, BuffModel row)
    : CureOnceBuff(by, on, level, row)
{
    protected override long Cure(FieldObject ally) => CureByNature(ally);
}
