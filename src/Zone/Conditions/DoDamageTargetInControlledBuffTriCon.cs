namespace ZoneServerLib;

/// <summary>0 asks for a controlled target, any other number for a free one.</summary>
public sealed class DoDamageTargetInControlledBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly bool isInControlledBuff = Parse.TryInt(param, out var flag) && flag == 0;

    public override bool Check() =>
        trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage)
            ?.FieldObject?.BeControlled() == isInControlledBuff;
}
