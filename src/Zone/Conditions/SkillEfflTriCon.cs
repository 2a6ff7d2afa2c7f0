/*
 * Holds when the effect key built from the skill id is noted.
 */
namespace ZoneServerLib;

public sealed class SkillEfflTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : NotedNumberTriCon(
        trigger, type, param, TriggerParamKey.BuildEffSkillKey, "init cast skill eff condition failed: invalid skill id {0}");
