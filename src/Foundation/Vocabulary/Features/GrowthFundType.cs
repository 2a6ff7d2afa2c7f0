/*
 * Two growth fund grades from 1; an unset 0 is neither.
 */
namespace EnumerateUtility;

public enum GrowthFundType
{
    Normal = 1,
    Super = 2,
}
