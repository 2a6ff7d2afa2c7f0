/*
 * Leaves the work to NumberTriLnr and only supplies BuildStartedSkillKey as key builder.
 */
namespace ZoneServerLib;

public sealed class OnSkillStartTriLnr(BaseTrigger trigger, TriggerMessageType type)
    : NumberTriLnr(trigger, type, TriggerParamKey.BuildStartedSkillKey);
