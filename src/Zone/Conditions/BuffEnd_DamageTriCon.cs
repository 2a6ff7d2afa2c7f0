/*
 * Holds when the given buff ended through damage, as ShieldBuff reports for a broken shield; an
 * end by time does not pass.
 */
namespace ZoneServerLib;

public sealed class BuffEnd_DamageTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int buffId = ParamText.Int(
        param, "init cast buff end damage trigger condition failed: invalid buff id {0}");

    public override bool Check() =>
        trigger.GetParam<BuffEndTriMsg>(TriggerParamKey.BuildEndedBuffKey(buffId))
            is { Reason: BuffEndReason.Damage } end && end.BuffId == buffId;
}
