/*
 * Holds when the unit noted as dead has the owner's InstanceId; no owner means false.
 */
namespace ZoneServerLib;

public sealed class OwnerDeadTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() =>
        owner != null && trigger.GetParam<FieldObject>(TriggerParamKey.Dead)?.InstanceId == owner.InstanceId;
}
