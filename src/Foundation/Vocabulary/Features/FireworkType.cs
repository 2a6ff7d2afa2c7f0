/*
 * Numbers firework kinds from 1; a default 0 is none.
 */
namespace EnumerateUtility;

public enum FireworkType
{
    Small = 1,
    Middle = 2,
    Big = 3,
    Lucky = 4,
}
