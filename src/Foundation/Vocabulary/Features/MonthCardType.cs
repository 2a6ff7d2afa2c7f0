/*
 * Two month card grades, numbered the same as GrowthFundType's.
 */
namespace EnumerateUtility;

public enum MonthCardType
{
    Normal = 1,
    Super = 2,
}
