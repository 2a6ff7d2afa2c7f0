/*
 * Names a chest's states from 1; the numbers are not in unlocking order.
 */
namespace EnumerateUtility;

public enum ChestState
{
    CD = 1,
    CanUnlock = 2,
    WinProgress = 3,
    CanOpen = 4,
    Lock = 5,
}
