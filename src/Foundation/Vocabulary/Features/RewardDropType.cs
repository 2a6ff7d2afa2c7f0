/*
 * Ways to draw rewards, with two separate values for the Entirety rule.
 */
namespace EnumerateUtility;

public enum RewardDropType
{
    None = 0,
    Fixed = 1,
    Independent = 2,
    Entirety = 3,
    EntiretyNew = 4,
}
