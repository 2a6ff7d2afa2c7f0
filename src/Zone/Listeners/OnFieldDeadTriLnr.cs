/*
 * Records the dead FieldObject for the trigger; null or a message of another type records nothing.
 */
namespace ZoneServerLib;

public sealed class OnFieldDeadTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is FieldObject dead) Record(TriggerParamKey.FieldObjectDead, dead);
    }
}
