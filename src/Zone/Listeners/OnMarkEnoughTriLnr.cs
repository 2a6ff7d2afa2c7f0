namespace ZoneServerLib;

public sealed class OnMarkEnoughTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (Boxed.TryInt(message, out var id))
            Record(TriggerParamKey.BuildMarkEnoughKey(id), message);
    }
}
