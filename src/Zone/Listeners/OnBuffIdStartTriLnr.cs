/*
 * Notes a buff's start by buff id, where OnBuffTypeStartTriLnr files the same message by type.
 */
namespace ZoneServerLib;

public sealed class OnBuffIdStartTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is BuffStartTriMsg start) Record(TriggerParamKey.BuildStartBuffIdKey(start.BuffId), start);
    }
}
