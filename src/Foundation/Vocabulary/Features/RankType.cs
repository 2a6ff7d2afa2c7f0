/*
 * Numbers the ranking lists in separate ranges; gaps such as 4 to 7 and 22 have no name, so don't
 * loop over the numbers.
 */
namespace EnumerateUtility;

public enum RankType
{
    None = 0,
    CampPrestige = 1,
    CampElection = 2,
    Arena = 3,
    CrossServer = 8,
    CampBuildValue = 9,
    CampBattleScore = 20,
    CampBattleCollection = 21,
    CampBuild = 23,
    CampBattlePower = 24,
    CampLeader = 31,
    BattlePower = 32,
    PushFigure = 33,
    Hunting = 34,
    SecretArea = 35,
    Contribution = 36,
    ThemeBoss = 37,
    HidderWeapon = 40,
    CrossBoss = 41,
    CrossBossSite = 42,
    SeaTreasure = 43,
}
