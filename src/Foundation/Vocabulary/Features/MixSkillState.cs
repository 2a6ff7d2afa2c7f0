/*
 * Whether a mixed skill runs; both states are nonzero.
 */
namespace EnumerateUtility;

public enum MixSkillState
{
    Stopped = 1,
    Started = 2,
}
