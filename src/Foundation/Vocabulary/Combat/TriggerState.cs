/*
 * Marks a trigger as started or stopped; an unset value reads as Start.
 */
namespace CommonUtility;

public enum TriggerState
{
    Start = 0,
    Stop = 1,
}
