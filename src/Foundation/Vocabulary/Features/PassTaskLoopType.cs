/*
 * How often pass tasks repeat; 0 is no valid period.
 */
namespace EnumerateUtility;

public enum PassTaskLoopType
{
    Daily = 1,
    WeekLy = 2,
}
