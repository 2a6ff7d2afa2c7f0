/*
 * Tracks a daily quest from processing through done to reward, starting at 1.
 */
namespace EnumerateUtility;

public enum DailyQuestState
{
    Processing = 1,
    Done = 2,
    Reward = 3,
}
