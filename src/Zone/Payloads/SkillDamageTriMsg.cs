namespace ZoneServerLib;

/// <summary>A fighter took damage of a skill, a normal or a body attack.</summary>
public sealed class SkillDamageTriMsg(FieldObject caster, long damage, DamageType type)
{
    public FieldObject Caster { get; } = caster;
    public long Damage { get; } = damage;
    public DamageType DamageType { get; } = type;
}
