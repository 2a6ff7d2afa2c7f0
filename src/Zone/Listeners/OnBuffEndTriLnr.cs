/*
 * Notes a buff's end under a key built from its id, keeping different buffs apart.
 */
namespace ZoneServerLib;

public sealed class OnBuffEndTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is BuffEndTriMsg end) Record(TriggerParamKey.BuildEndedBuffKey(end.BuffId), end);
    }
}
