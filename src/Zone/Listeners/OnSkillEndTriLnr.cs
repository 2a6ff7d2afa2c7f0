namespace ZoneServerLib;

public sealed class OnSkillEndTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (Boxed.TryInt(message, out var id))
            Record(TriggerParamKey.BuildEndedSkillKey(id), message);
    }
}
