/*
 * Numbers battle outcomes from 1, so a default 0 matches none.
 */
namespace CommonUtility;

public enum BattleResult
{
    Win = 1,
    Fail = 2,
    Tie = 3,
}
