/*
 * Deals m as skill damage in Start, with the caster as its source.
 */
namespace ZoneServerLib;

public sealed class DamageOnceBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected override void Start() => owner.DoSpecDamage(caster, DamageType.Skill, m, null);
}
