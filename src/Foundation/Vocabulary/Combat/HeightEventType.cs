/*
 * Numbers detailed height events in runs: 1 to 3 go forward, 4 to 6 go back, 7 to 9 gain items and
 * 10 to 12 lose them.
 */
namespace CommonUtility;

public enum HeightEventType
{
    None = 0,
    GoForwardTwo = 1,
    GoForwardFour = 2,
    GoForwardSix = 3,
    GoBackOne = 4,
    GoBackThree = 5,
    GoBackFive = 6,
    GetItemControl = 7,
    GetItemDouble = 8,
    GetItemAddOnce = 9,
    LoseItemControl = 10,
    LoseItemDouble = 11,
    LoseItemAddOnce = 12,
    IgnoreNegative = 13,
    Random = 14,
}
