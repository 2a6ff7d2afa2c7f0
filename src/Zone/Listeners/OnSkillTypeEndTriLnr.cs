/*
 * Leaves the work to NumberTriLnr and only supplies BuildSkillTypeEndKey as key builder.
 */
namespace ZoneServerLib;

public sealed class OnSkillTypeEndTriLnr(BaseTrigger trigger, TriggerMessageType type)
    : NumberTriLnr(trigger, type, TriggerParamKey.BuildSkillTypeEndKey);
