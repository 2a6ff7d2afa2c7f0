/*
 * Names who is challenged; beyond Arena, its numbers differ from ChallengeIntoType's.
 */
namespace EnumerateUtility;

public enum ChallengePlayerType
{
    Arena = 1,
    ForFun = 2,
    Runfor = 3,
}
