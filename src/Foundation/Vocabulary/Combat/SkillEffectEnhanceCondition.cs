/*
 * Selects a health-rate test; 1 means greater here but less in BuffSpecConType.
 */
namespace CommonUtility;

public enum SkillEffectEnhanceCondition
{
    None = 0,
    HpRateGreater = 1,
    HpRateLess = 2,
}
