/*
 * Field numbers 1 to 4 for guessing on two players.
 */
namespace EnumerateUtility;

public enum HFCrossGuessingPlayer
{
    Uid1 = 1,
    Uid2 = 2,
    Timing = 3,
    Team = 4,
}
