namespace ZoneServerLib;

public sealed class OwnerDeadTriCon(BaseTrigger trigger, TriggerCondition type, string unused)
    : BaseTriCon(trigger, type, unused)
{
    public override bool Check() =>
        owner != null && trigger.GetParam<FieldObject>(TriggerParamKey.Dead)?.InstanceId == owner.InstanceId;
}
