/*
 * Holds when the noted dead object was an ally of the trigger's owner; a trigger without owner
 * fails.
 */
namespace ZoneServerLib;

public sealed class AllyFieldObjectDeadTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() =>
        owner != null && trigger.GetParam<FieldObject>(TriggerParamKey.FieldObjectDead) is { } dead && owner.IsAlly(dead);
}
