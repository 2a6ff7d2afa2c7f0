/*
 * Leaves the work to NumberTriLnr and only supplies BuildSkillTypeStartKey as key builder.
 */
namespace ZoneServerLib;

public sealed class OnSkillTypeStartTriLnr(BaseTrigger trigger, TriggerMessageType type)
    : NumberTriLnr(trigger, type, TriggerParamKey.BuildSkillTypeStartKey);
