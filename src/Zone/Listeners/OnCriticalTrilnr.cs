/*
 * Counts and notes a critical hit, but only for a CriticalTriMsg; other payloads leave both
 * untouched.
 */
namespace ZoneServerLib;

public sealed class OnCriticalTrilnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is not CriticalTriMsg) return;
        Count(TriggerCounter.Critical);
        Record(TriggerParamKey.Critical, message);
    }
}
