namespace ZoneServerLib;

public sealed class TargetHpRateLessBeforeDamTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int rate = trigger.CalcParam(type, Parse.Int(param));

    public override bool Check() =>
        trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamageBefore)?.FieldObject is { } target
        && target.GetHp() <= Ratio.Threshold(target.GetMaxHp(), rate);
}
