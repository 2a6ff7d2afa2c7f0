namespace ZoneServerLib;

public sealed class OnNormalSkillStartTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (Boxed.TryInt(message, out var id))
            Record(TriggerParamKey.BuildNormalSkillStartKey(id), message);
    }
}
