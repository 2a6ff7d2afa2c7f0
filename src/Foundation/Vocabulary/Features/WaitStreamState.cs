/*
 * Degrees of waiting on a stream, Normal unless set otherwise.
 */
namespace EnumerateUtility;

public enum WaitStreamState
{
    Normal = 0,
    Half = 1,
    Quarter = 2,
    IGNORE = 3,
}
