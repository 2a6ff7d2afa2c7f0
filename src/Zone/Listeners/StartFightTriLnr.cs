/*
 * Records each message under StartFight without checking its type, null included.
 */
namespace ZoneServerLib;

public sealed class StartFightTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.StartFight, message);
}
