/*
 * Selects which cross battle time to check; these are not CrossBattleTiming numbers.
 */
namespace EnumerateUtility;

public enum CrossTimeCheck
{
    Preliminary = 1,
    Finals = 2,
    PrepareTime = 3,
    GuessingTime = 4,
}
