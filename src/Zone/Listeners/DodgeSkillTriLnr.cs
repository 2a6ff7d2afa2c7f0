/*
 * Notes a dodged skill and counts the dodge; a payload other than a Skill does neither.
 */
namespace ZoneServerLib;

public sealed class DodgeSkillTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is not Skill) return;
        Record(TriggerParamKey.DodgeSkill, message);
        Count(TriggerCounter.Dodge);
    }
}
