namespace ZoneServerLib;

public sealed class TargetHpRateLessTriCon(BaseTrigger trigger, TriggerCondition type, string param) : TargetHpRateTriCon(
    trigger, type, param, trigger.CalcParam(type, Parse.Int(param)), TriggerMessageType.TargetHpRateLessCheckFail)
{
    protected override bool InRange(long hp, int threshold) => hp <= threshold;
}
