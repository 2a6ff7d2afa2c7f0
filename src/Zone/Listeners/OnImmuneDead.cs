/*
 * Records each message under ImmuneDead without checking its type, null included.
 */
namespace ZoneServerLib;

public sealed class OnImmuneDead(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.ImmuneDead, message);
}
