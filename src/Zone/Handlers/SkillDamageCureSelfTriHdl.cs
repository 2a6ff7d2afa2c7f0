/*
 * Heals the owner by a part of the damage in the SkillDamage message, the share being grown from
 * "growth:base".
 */
namespace ZoneServerLib;

/// <summary>Gives the owner back a share of the damage that a skill did to it.</summary>
public sealed class SkillDamageCureSelfTriHdl : BaseTriHdl
{
    readonly int growthFactor;
    readonly int baseCure;

    public SkillDamageCureSelfTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, strict: true);
        growthFactor = fields.Int();
        baseCure = fields.Int();
        // Only a wrong number of fields gets here, as a strict reader throws on a field that is no
        // number.
        if (fields.Failed)
            Log.Warn("SkillDamageCureSelfTriHdl param error need params leng 2, current param {0}", param);
    }

    public override void Handle()
    {
        // A grown share of 1500 on 2001 damage is 300.15, so 300 points come back.
        if (Owner is { } owner && GetParam<SkillDamageTriMsg>(TriggerParamKey.SkillDamage) is { } hurt && FirstThisFps())
            owner.AddHp(owner, (int)(Grow(growthFactor, baseCure) * Ratio.Unit * hurt.Damage));
    }
}
