namespace ZoneServerLib;

public sealed class OnSkillTypeEndTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (Boxed.TryInt(message, out var type))
            Record(TriggerParamKey.BuildSkillTypeEndKey(type), message);
    }
}
