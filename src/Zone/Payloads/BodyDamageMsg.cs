namespace ZoneServerLib;

/// <summary>A fighter took damage from an attack of a real body.</summary>
public sealed class BodyDamageMsg(FieldObject caster, long damage)
{
    public readonly FieldObject Caster = caster;
    public readonly long Damage = damage;
}
