namespace ZoneServerLib;

public sealed class TargetHpRateGreaterTriCon(BaseTrigger trigger, TriggerCondition type, string param) : TargetHpRateTriCon(
    trigger, type, param, Parse.Int(param), TriggerMessageType.TargetHpRateGreaterCheckFail)
{
    protected override bool InRange(long hp, int threshold) => hp >= threshold;
}
