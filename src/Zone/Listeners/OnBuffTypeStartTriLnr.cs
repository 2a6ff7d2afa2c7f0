/*
 * Notes a buff's start under its type and raises a count for that type, so different types are
 * counted apart.
 */
namespace ZoneServerLib;

public sealed class OnBuffTypeStartTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is not BuffStartTriMsg start) return;
        var type = (int)start.BuffType;
        Record(TriggerParamKey.BuildStartBuffTypeKey(type), start);
        CountUp(TriggerParamKey.BuildBeenAddedTypeBuffCount(type));
    }
}
