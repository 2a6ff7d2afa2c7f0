/*
 * Groups height events coarsely; its numbers do not carry over, as Random is 6 here and 14 in
 * HeightEventType.
 */
namespace CommonUtility;

public enum HeightMainEventType
{
    None = 0,
    GoForward = 1,
    GoBack = 2,
    AddItem = 3,
    LoseItem = 4,
    IgnoreNegative = 5,
    Random = 6,
}
