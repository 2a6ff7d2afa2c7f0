/*
 * Names the conditions AI looks for on a target; 0 is the default.
 */
namespace EnumerateUtility;

public enum AITargetState
{
    Deault = 0,
    Posion = 1,
    Frozen = 2,
    Sleep = 3,
    Dizzy = 4,
}
