/*
 * Tells how often an action counts; numbers start at 1, so 0 is no frequency.
 */
namespace EnumerateUtility;

public enum ActionFrequence
{
    Once = 1,
    HeroOnce = 2,
    Daily = 3,
    Weekly = 4,
    Monthly = 5,
    Stage = 6,
    Time = 7,
}
