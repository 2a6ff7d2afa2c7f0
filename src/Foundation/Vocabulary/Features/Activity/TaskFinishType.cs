/*
 * Separates daily from weekly tasks; the numbers agree with CommonGiftType.
 */
namespace EnumerateUtility.Activity;

public enum TaskFinishType
{
    Daily = 1,
    Weekly = 2,
}
