/*
 * Numbers timed activities from 1; a default 0 is none of them.
 */
namespace EnumerateUtility;

public enum ActivityType
{
    Hunting = 1,
    HourBoss = 2,
}
