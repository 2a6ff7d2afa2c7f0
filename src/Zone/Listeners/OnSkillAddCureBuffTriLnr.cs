/*
 * Records the FieldObject from the message under SkillAddCureBuff; null or another type records
 * nothing.
 */
namespace ZoneServerLib;

public sealed class OnSkillAddCureBuffTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is FieldObject cured) Record(TriggerParamKey.SkillAddCureBuff, cured);
    }
}
