/*
 * Tests the target of a coming hit: at or below the rate holds, while a missing message or target
 * fails.
 */
namespace ZoneServerLib;

public sealed class TargetHpRateLessBeforeDamTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int rate = trigger.CalcParam(type, Parse.Int(param));

    public override bool Check() =>
        trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamageBefore)
            ?.FieldObject?.HpGreaterThanRate(rate) == false;
}
