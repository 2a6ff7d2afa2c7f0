/*
 * Selects a health-rate test; SkillEffectEnhanceCondition numbers less and greater the other way
 * round.
 */
namespace CommonUtility;

public enum BuffSpecConType
{
    None = 0,
    LessHpRate = 1,
    GreaterHpRate = 2,
}
