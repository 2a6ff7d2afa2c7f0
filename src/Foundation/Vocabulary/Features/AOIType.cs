/*
 * Chooses between nearby and all; an unset value reads as Nearby.
 */
namespace EnumerateUtility;

public enum AOIType
{
    Nearby = 0,
    All = 1,
}
