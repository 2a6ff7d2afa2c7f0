/*
 * Notes who was cured, not the buff: the payload must be a FieldObject.
 */
namespace ZoneServerLib;

public sealed class OnCastCureBuffTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is FieldObject cured) Record(TriggerParamKey.CastCureBuff, cured);
    }
}
