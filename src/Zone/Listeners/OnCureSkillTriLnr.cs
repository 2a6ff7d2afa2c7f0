/*
 * Notes the whole list of those a skill cured, as one value, even when empty.
 */
namespace ZoneServerLib;

public sealed class OnCureSkillTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is List<FieldObject> cured) Record(TriggerParamKey.CureSkill, cured);
    }
}
