namespace ZoneServerLib;

public sealed class BuffEnd_DamageTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int buffId = ParamText.Int(param);

    public override bool Check() =>
        trigger.GetParam<BuffEndTriMsg>(TriggerParamKey.BuildEndedBuffKey(buffId))
            is { Reason: BuffEndReason.Damage } end && end.BuffId == buffId;
}
