/*
 * Leaves the work to NumberTriLnr and only supplies BuildPlayerMissedSkillKey as key builder.
 */
namespace ZoneServerLib;

public sealed class OnSkillMissTriLnr(BaseTrigger trigger, TriggerMessageType type)
    : NumberTriLnr(trigger, type, TriggerParamKey.BuildPlayerMissedSkillKey);
