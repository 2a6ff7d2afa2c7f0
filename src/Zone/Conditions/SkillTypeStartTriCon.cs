/*
 * Holds when the start key built from the skill type is noted, whatever its value.
 */
namespace ZoneServerLib;

public sealed class SkillTypeStartTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : NotedNumberTriCon(
        trigger, type, param, TriggerParamKey.BuildSkillTypeStartKey, "init cast skill type start condition failed: invalid skill type {0}");
