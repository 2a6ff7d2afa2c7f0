/*
 * Holds when the damaged fighter is at or below the rate that the trigger's CalcParam makes of the
 * parameter.
 */
namespace ZoneServerLib;

public sealed class TargetHpRateLessTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : TargetHpRateTriCon(trigger, type, param, TriggerMessageType.TargetHpRateLessCheckFail)
{
    readonly int rate = trigger.CalcParam(type, Parse.Int(param));

    protected override bool InRange(FieldObject fighter) => !fighter.HpGreaterThanRate(rate);
}
