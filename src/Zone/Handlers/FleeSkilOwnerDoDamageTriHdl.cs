/*
 * Deals extra damage to the owner of the skill carried under DodgeSkill, in the name of this
 * trigger's caster.
 */
namespace ZoneServerLib;

/// <summary>Hurts whoever cast the skill that the owner dodged.</summary>
public sealed class FleeSkilOwnerDoDamageTriHdl : BaseTriHdl
{
    readonly int damage;

    public FleeSkilOwnerDoDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var pair = StringSplit.ParseToFloatPair(param);
        // Growth is applied once, here, so the damage stays fixed for the handler's life.
        damage = (int)Grow(pair.Key, pair.Value);
    }

    public override void Handle()
    {
        if (GetParam<Skill>(TriggerParamKey.DodgeSkill) is { Owner: { } attacker } && FirstThisFps())
            attacker.DoSpecDamage(Caster, DamageType.Extra, damage, null);
    }
}
