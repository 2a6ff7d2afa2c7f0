/*
 * Counts each cure message without reading who or how much.
 */
namespace ZoneServerLib;

public sealed class OnCuredTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Count(TriggerCounter.BeenCured);
}
