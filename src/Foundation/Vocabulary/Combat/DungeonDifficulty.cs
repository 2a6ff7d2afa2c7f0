/*
 * Orders dungeon difficulties from 1 to 6; a default 0 is no difficulty.
 */
namespace CommonUtility;

public enum DungeonDifficulty
{
    Easy = 1,
    Hard = 2,
    Devil = 3,
    Hell = 4,
    Abnormal = 5,
    TopLevel = 6,
}
