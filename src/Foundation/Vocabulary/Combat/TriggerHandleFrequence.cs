/*
 * Tells whether a trigger acts once or every time; 0 is neither.
 */
namespace CommonUtility;

public enum TriggerHandleFrequence
{
    Once = 1,
    EveryTime = 2,
}
