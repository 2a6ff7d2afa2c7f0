/*
 * Counts each cast twice, by skill id and by skill type; a message that is no Skill counts
 * nowhere.
 */
namespace ZoneServerLib;

public sealed class OnSkillCastCountTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is not Skill skill) return;
        CountUp(TriggerParamKey.BuildSkillCastCount(skill.Id));
        CountUp(TriggerParamKey.BuildSkillTypeCastCount((int)skill.SkillModel.Type));
    }
}
