/*
 * Computes an after-event's chance as level * key + value, cut to an int, and returns the target
 * count unchanged.
 */
using System.Collections.Generic;

namespace ServerShared;

public static class SkillEffectParamCalculator
{
    public static int CalcAfterProbability(string skillName, int skillLevel, KeyValuePair<float, float> probability) =>
        (int)(skillLevel * probability.Key + probability.Value);

    public static int CalcTargetMaxCount(string skillName, int skillLevel, int maxCount) => maxCount;
}
