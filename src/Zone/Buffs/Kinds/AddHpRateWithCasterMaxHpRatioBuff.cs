/*
 * Heals the owner by its caster's maximum, with the limit taken from c.
 */
namespace ZoneServerLib;

public sealed class AddHpRateWithCasterMaxHpRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : HpRateWithBuff(by, on, level, row)
{
    protected override FieldObject Measure => caster;
    protected override int Rate => (int)c;
}
