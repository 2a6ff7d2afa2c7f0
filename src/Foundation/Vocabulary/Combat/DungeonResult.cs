/*
 * Numbers dungeon outcomes differently from BattleResult: 1 is Failed here but Win there.
 */
namespace CommonUtility;

public enum DungeonResult
{
    None = 0,
    Failed = 1,
    Tie = 2,
    Success = 3,
    HelpCountUseUp = 4,
    TimeOut = 5,
}
