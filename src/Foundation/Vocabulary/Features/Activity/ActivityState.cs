/*
 * Tracks an activity's state; an unset value reads as None.
 */
namespace EnumerateUtility.Activity;

public enum ActivityState
{
    None = 0,
    Get = 1,
    Continuous = 2,
}
