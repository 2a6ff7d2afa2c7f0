/*
 * Heals the owner by a share of the noted damage: 510 damage at a grown ratio of 2500 gives 127.5,
 * truncated to 127.
 */
namespace ZoneServerLib;

/// <summary>Gives the owner a share of the damage it did.</summary>
public sealed class AnySkilDoDamageCureSelfTriHdl : BaseTriHdl
{
    readonly int growthFactor;
    readonly int baseCure;

    public AnySkilDoDamageCureSelfTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, strict: true);
        growthFactor = fields.Int();
        baseCure = fields.Int();
    }

    public override void Handle()
    {
        // Without a target the mark holds for the whole frame, so hits on other targets are
        // blocked, too.
        if (ThisFpsHadHandled(null, 0) || !trigger.TryGetParam(TriggerParamKey.AnySkillDoDamage, out var message))
            return;
        if (message is DoDamageTriMsg hit)
            Owner?.AddHp(Owner, (long)(Grow(growthFactor, baseCure) * Ratio.Unit * hit.Damage));
        SetThisFspHandled(null, 0, false);
    }
}
