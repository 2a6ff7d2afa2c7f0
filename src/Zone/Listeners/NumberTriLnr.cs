namespace ZoneServerLib;

/// <summary>Base of the kinds that note an id or a type, each number under a key of its own.</summary>
public abstract class NumberTriLnr(BaseTrigger trigger, TriggerMessageType type, Func<int, string> buildKey)
    : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (Boxed.TryInt(message, out var number)) Record(buildKey(number), message);
    }
}
