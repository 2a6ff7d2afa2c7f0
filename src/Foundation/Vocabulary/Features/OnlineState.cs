/*
 * Load levels in rising order, so a larger number is busier.
 */
namespace EnumerateUtility;

public enum OnlineState
{
    CLOSE = 0,
    NORMAL = 1,
    HOT = 2,
    VERY_HOT = 3,
}
