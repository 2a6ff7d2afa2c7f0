/*
 * Tells what a challenge request or its answer is for. Several cross-boss values come in pairs,
 * such as CrossBoss 14 and CrossBossReturn 15, so sender and receiver must use matching ones.
 */
namespace EnumerateUtility;

public enum ChallengeIntoType
{
    Arena = 1,
    CrossPreliminary = 2,
    CrossFinals = 3,
    CrossFinalsTeturn = 4,
    CrossFinalsPlayer1 = 5,
    CrossFinalsPlayer2 = 6,
    CrossHeroInfo = 7,
    CampDefender = 8,
    TeamOffline = 9,
    ShowFind = 10,
    ShowNotFind = 11,
    Versus = 12,
    CrossFinalsRobot = 13,
    CrossBoss = 14,
    CrossBossReturn = 15,
    CrossBossSite = 16,
    CrossBossSiteReturn = 17,
    CrossBossSiteFight = 18,
    CrossBossSiteFightReturn = 19,
    CrossBossSiteDefenseReturn = 20,
}
