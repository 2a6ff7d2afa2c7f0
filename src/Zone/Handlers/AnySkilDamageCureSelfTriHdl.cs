/*
 * Turns damage reported by the trigger's AnySkillDamage message into healing for the owner, at a
 * rate that Grow works out from the two configured numbers.
 */
namespace ZoneServerLib;

/// <summary>Gives the owner back a share of the damage it took.</summary>
public sealed class AnySkilDamageCureSelfTriHdl : BaseTriHdl
{
    readonly float growthFactor;
    readonly int baseCure;

    public AnySkilDamageCureSelfTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, strict: true);
        growthFactor = fields.Float();
        baseCure = fields.Int();
    }

    public override void Handle()
    {
        // Ratio.Unit scales the rate to a share of the damage; the cast drops the fraction, so
        // 12.9 heals 12. The healing is credited to Caster.
        if (Owner is { } owner && FirstThisFps() && GetParam<SkillDamageTriMsg>(TriggerParamKey.AnySkillDamage) is { } hurt)
            owner.AddHp(Caster, (long)(Grow(growthFactor, baseCure) * Ratio.Unit * hurt.Damage));
    }
}
