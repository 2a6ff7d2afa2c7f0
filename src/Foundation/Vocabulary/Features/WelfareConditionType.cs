/*
 * What a welfare condition measures: a task, level or recharge.
 */
namespace EnumerateUtility;

public enum WelfareConditionType
{
    Task = 1,
    Level = 2,
    Recharge = 3,
}
