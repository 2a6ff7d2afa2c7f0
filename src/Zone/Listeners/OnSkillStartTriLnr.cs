namespace ZoneServerLib;

public sealed class OnSkillStartTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (Boxed.TryInt(message, out var id))
            Record(TriggerParamKey.BuildStartedSkillKey(id), message);
    }
}
