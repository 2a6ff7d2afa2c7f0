/*
 * Numbers challenge outcomes from 0, so an unset value reads as Lose.
 */
namespace EnumerateUtility;

public enum ChallengeResult
{
    Lose = 0,
    Win = 1,
    Deuce = 2,
}
