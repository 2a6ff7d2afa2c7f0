/*
 * Counts an ally's death whatever the payload is, even null.
 */
namespace ZoneServerLib;

public sealed class OnAllyDeadTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Count(TriggerCounter.AllyDead);
}
