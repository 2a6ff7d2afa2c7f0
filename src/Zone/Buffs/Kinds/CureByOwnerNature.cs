/*
 * Keeps the ticking of CureBuff but takes each ally's amount from CureByNature.
 */
namespace ZoneServerLib;

public sealed class CureByOwnerNature(FieldObject by, FieldObject on, int level, BuffModel row)
    : CureBuff(by, on, level, row)
{
    protected override long Cure(FieldObject ally) => CureByNature(ally);
}
