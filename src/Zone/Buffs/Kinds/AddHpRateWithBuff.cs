/*
 * Heals by the owner's own maximum, with the limit read from the row's C.
 */
namespace ZoneServerLib;

public sealed class AddHpRateWithBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : HpRateWithBuff(by, on, level, row)
{
    protected override FieldObject Measure => owner;
    protected override int Rate => (int)buffModel.C.Value;
}
