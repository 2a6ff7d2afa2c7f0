/*
 * Leaves the work to NumberTriLnr and only supplies BuildEndedSkillKey as key builder.
 */
namespace ZoneServerLib;

public sealed class OnSkillEndTriLnr(BaseTrigger trigger, TriggerMessageType type)
    : NumberTriLnr(trigger, type, TriggerParamKey.BuildEndedSkillKey);
