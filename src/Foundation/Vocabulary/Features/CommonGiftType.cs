/*
 * Names gift kinds; Daily and Weekly have the same numbers as in TaskFinishType.
 */
namespace EnumerateUtility;

public enum CommonGiftType
{
    None = 0,
    Daily = 1,
    Weekly = 2,
    Monthly = 3,
    Diamond = 4,
}
