namespace ZoneServerLib;

public sealed class OnSkillMissTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (Boxed.TryInt(message, out var id))
            Record(TriggerParamKey.BuildPlayerMissedSkillKey(id), message);
    }
}
