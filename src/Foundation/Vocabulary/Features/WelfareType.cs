/*
 * Ways welfare reaches players; the numbers start at 101.
 */
namespace EnumerateUtility;

public enum WelfareType
{
    Email = 101,
    Quest = 102,
}
