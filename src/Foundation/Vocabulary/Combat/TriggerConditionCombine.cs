/*
 * Tells whether one condition suffices or all must hold; 0 is neither.
 */
namespace CommonUtility;

public enum TriggerConditionCombine
{
    Or = 1,
    And = 2,
}
