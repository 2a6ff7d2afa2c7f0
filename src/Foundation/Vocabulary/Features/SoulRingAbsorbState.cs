/*
 * Absorption states; the default is -1, so 0 has no name.
 */
namespace EnumerateUtility;

public enum SoulRingAbsorbState
{
    Deafult = -1,
    BeReplace = 1,
    OnAbsort = 2,
}
