/*
 * Holds when the started key built from the skill id is noted, whatever its value.
 */
namespace ZoneServerLib;

public sealed class SkillStartTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : NotedNumberTriCon(
        trigger, type, param, TriggerParamKey.BuildStartedSkillKey, "init skill start trigger condition failed: invalid skill id {0}");
