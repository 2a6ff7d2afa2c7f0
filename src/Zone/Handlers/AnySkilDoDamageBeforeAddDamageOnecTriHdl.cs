/*
 * Raises PRO_ADD_DMG_ONCE of the target in the before-damage note, by an amount that grows with
 * the trigger's level growth.
 */
namespace ZoneServerLib;

/// <summary>The hit that is about to land hurts more, by a ratio.</summary>
public sealed class AnySkilDoDamageBeforeAddDamageOnecTriHdl : BaseTriHdl
{
    readonly float growthFactor;
    readonly int baseCure;

    public AnySkilDoDamageBeforeAddDamageOnecTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, strict: true);
        growthFactor = fields.Float();
        baseCure = fields.Int();
    }

    public override void Handle()
    {
        // The guard comes last because it marks the frame when it lets through: a note without a
        // target must not mark it.
        if (GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamageBefore) is { FieldObject: { } target } hit
            && FirstThisFps(target, hit.SkillId))
            target.AddNatureBaseValue(NatureType.PRO_ADD_DMG_ONCE, (long)Grow(growthFactor, baseCure));
    }
}
