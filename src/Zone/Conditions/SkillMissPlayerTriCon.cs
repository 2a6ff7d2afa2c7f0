/*
 * Holds when the key for this skill missing a player is noted.
 */
namespace ZoneServerLib;

public sealed class SkillMissPlayerTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : NotedNumberTriCon(
        trigger, type, param, TriggerParamKey.BuildPlayerMissedSkillKey, "init skill miss trigger condition failed: invalid skill id {0}");
