/*
 * Trident outcomes; an unset value is Fail, since No is -1.
 */
namespace EnumerateUtility;

public enum GodPathTridentRandomType
{
    No = -1,
    Fail = 0,
    Success = 1,
    Great = 2,
}
