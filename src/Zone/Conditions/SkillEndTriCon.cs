/*
 * Holds when the ended key built from the skill id is noted.
 */
namespace ZoneServerLib;

public sealed class SkillEndTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : NotedNumberTriCon(
        trigger, type, param, TriggerParamKey.BuildEndedSkillKey, "init skill end trigger condition failed: invalid skill id {0}");
