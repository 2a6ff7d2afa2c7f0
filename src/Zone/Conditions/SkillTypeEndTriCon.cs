/*
 * Holds when the end key built from the skill type is noted, whatever its value.
 */
namespace ZoneServerLib;

public sealed class SkillTypeEndTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : NotedNumberTriCon(
        trigger, type, param, TriggerParamKey.BuildSkillTypeEndKey, "init cast skill type end condition failed: invalid skill type {0}");
