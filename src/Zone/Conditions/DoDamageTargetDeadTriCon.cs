namespace ZoneServerLib;

/// <summary>The owner's skill left its target dead, whichever skill it was; no table asks for it.</summary>
public sealed class DoDamageTargetDeadTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() =>
        trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage)?.FieldObject is { IsDead: true };
}
