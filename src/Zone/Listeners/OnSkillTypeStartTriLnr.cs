namespace ZoneServerLib;

public sealed class OnSkillTypeStartTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (Boxed.TryInt(message, out var type))
            Record(TriggerParamKey.BuildSkillTypeStartKey(type), message);
    }
}
