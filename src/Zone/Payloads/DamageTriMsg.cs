namespace ZoneServerLib;

/// <summary>A fighter took damage from another one.</summary>
public sealed class DamageTriMsg(FieldObject caster, DamageType damageType, long damage)
{
    public readonly FieldObject Caster = caster;
    public readonly DamageType DamageType = damageType;
    public readonly long Damage = damage;
}
