/*
 * Pairs a shield hit's caster with its amount, both fixed at construction.
 */
namespace ZoneServerLib;

/// <summary>A shield took damage.</summary>
public sealed class ShieldDamageTriMsg(FieldObject caster, long damage)
{
    public readonly FieldObject Caster = caster;
    public readonly long Damage = damage;
}
