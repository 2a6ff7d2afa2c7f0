/*
 * Two story difficulties from 1, the larger number being harder.
 */
namespace EnumerateUtility.Task;

public enum StoryDifficulty
{
    Normal = 1,
    Difficulty = 2,
}
