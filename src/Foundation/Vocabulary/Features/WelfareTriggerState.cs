/*
 * Course of a welfare trigger, with separate values for Timeout and Miss.
 */
namespace EnumerateUtility;

public enum WelfareTriggerState
{
    Default = 0,
    Start = 1,
    End = 2,
    Timeout = 3,
    Miss = 4,
}
