namespace ZoneServerLib;

/// <summary>Looks at the coming damage before that done, unlike its sister kinds.</summary>
public sealed class TargetHaveTypeBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int buffType = ParamText.Int(param);

    public override bool Check() =>
        trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamageBefore, TriggerParamKey.AnySkillDoDamage)
            is { FieldObject: { } target } && BuffCategory.Carries(target, buffType);
}
