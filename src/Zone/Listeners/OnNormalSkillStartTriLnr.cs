/*
 * Leaves the work to NumberTriLnr and only supplies BuildNormalSkillStartKey as key builder.
 */
namespace ZoneServerLib;

public sealed class OnNormalSkillStartTriLnr(BaseTrigger trigger, TriggerMessageType type)
    : NumberTriLnr(trigger, type, TriggerParamKey.BuildNormalSkillStartKey);
