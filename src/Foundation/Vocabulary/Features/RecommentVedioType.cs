/*
 * Sorts recommended videos by participants; an unset value is Personal.
 */
namespace EnumerateUtility;

public enum RecommentVedioType
{
    Personal = 0,
    Single = 1,
    Team = 2,
}
