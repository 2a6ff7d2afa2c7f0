/*
 * Holds when the damaged fighter's hit points are at or above the parameter's rate, which is used
 * as written.
 */
namespace ZoneServerLib;

public sealed class TargetHpRateGreaterTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : TargetHpRateTriCon(trigger, type, param, TriggerMessageType.TargetHpRateGreaterCheckFail)
{
    readonly int rate = Parse.Int(param);

    protected override bool InRange(FieldObject fighter) => fighter.HpEqualOrGreaterThanRate(rate);
}
