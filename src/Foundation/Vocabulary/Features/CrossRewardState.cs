/*
 * Tells whether a cross reward was taken; an unset value reads as None.
 */
namespace EnumerateUtility;

public enum CrossRewardState
{
    None = 0,
    Get = 1,
}
