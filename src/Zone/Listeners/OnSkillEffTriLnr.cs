/*
 * Leaves the work to NumberTriLnr and only supplies BuildEffSkillKey as key builder.
 */
namespace ZoneServerLib;

public sealed class OnSkillEffTriLnr(BaseTrigger trigger, TriggerMessageType type)
    : NumberTriLnr(trigger, type, TriggerParamKey.BuildEffSkillKey);
