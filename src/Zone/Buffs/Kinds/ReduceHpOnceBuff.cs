/*
 * Deals one skill-type hit of m to its owner, credited to the caster, when OnceBuff starts it.
 */
namespace ZoneServerLib;

public sealed class ReduceHpOnceBuff(FieldObject by, FieldObject on, int level, BuffModel row) : OnceBuff(by, on, level, row)
{
    protected override void Act() => owner.DoSpecDamage(caster, DamageType.Skill, m, Id);
}
