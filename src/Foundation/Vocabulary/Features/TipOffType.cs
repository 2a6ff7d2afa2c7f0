/*
 * Reasons for a report; All is 0 and therefore the unset value.
 */
namespace EnumerateUtility;

public enum TipOffType
{
    All = 0,
    Name = 1,
    Porn = 2,
    Cheat = 3,
    StealTrade = 4,
    AD = 5,
    Others = 6,
}
