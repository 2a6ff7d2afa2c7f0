/*
 * Holds when a buff of the given type was noted whose caster is an ally of the owner.
 */
namespace ZoneServerLib;

public sealed class AllyCastTypeBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly BuffType buffType = (BuffType)ParamText.Int(param);

    /// <summary>
    /// The owner's own casts do not count, hence the comparison with the caster.
    /// </summary>
    public override bool Check() =>
        owner != null && trigger.GetParam<BaseBuff>(TriggerParamKey.BuildAllyCastTypeBuffKey((int)buffType)) is { } buff
        && buff.BuffType == buffType && buff.Caster != owner && owner.IsAlly(buff.Caster);
}
