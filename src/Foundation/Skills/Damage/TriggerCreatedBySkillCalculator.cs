using System.Collections.Generic;
using CommonUtility;

namespace ServerShared;

/// <summary>What a trigger made by a skill gains from the skill's level; a few named triggers have rules of their own.</summary>
public static class TriggerCreatedBySkillCalculator
{
    public static int CalcProbability(string? triggerName, int skillLevel, KeyValuePair<float, float> probability) =>
        (int)(skillLevel * probability.Key + probability.Value);

    public static int CalcParam(string? triggerName, TriggerHandlerType type, int skillLevel, int param) => triggerName switch
    {
        "1" => Grown(skillLevel, param),
        "31_01_1" => (int)(skillLevel * 0.05 + param),
        _ => param,
    };

    public static int CalcParam(string? triggerName, TriggerCondition condition, int skillLevel, int param) =>
        triggerName is "1" or "33_08_1" ? Grown(skillLevel, param) : param;

    static int Grown(int level, int param) => (int)(param * (level * 0.05 + 1) + 1);
}
