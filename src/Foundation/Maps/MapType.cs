namespace ServerModels.Map;

/// <summary>The kinds of map as the table "Zone" numbers them. <see cref="CommonUtility.MapType"/> names some of them differently.</summary>
public enum MapType
{
    Map = 1,
    CommonSingleDungeon = 2,
    TeamDungeon = 3,
    Gold = 4,
    Exp = 5,
    SoulPower = 6,
    SoulBreath = 7,
    HuntingTeam = 9,
    IntegralBoss = 10,
    Task = 11,
    HuntingTeamDevil = 12,
    Arena = 13,
    SecretArea = 14,
    Chapter = 15,
    NoCheckSingleDungeon = 16,
    CrossServer = 19,
    CampDefense = 23,
    Tower = 24,
    CampBattleNeutral = 25,
    PushFigure = 26,
    Fight = 27,
    VideoPlay = 28,
    ThemeBoss = 31,
    CrossBoss = 33,
    CrossBossChallengeCommander = 34,
}
