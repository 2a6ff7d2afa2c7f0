/*
 * Notes the payload of a cast control buff unchecked, under one key.
 */
namespace ZoneServerLib;

public sealed class OnCastControlledBuffTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.CastControlledBuff, message);
}
