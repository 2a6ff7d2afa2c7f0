/*
 * Conditions for a title, some counts or levels to reach, others single events; numbered 1 to 20
 * without a gap, with 0 for no condition.
 */
namespace EnumerateUtility;

public enum TitleObtainCondition
{
    None = 0,
    BattlePower = 1,
    SSRHeroCount = 2,
    AmateurGodCount = 3,
    HeroComboCount = 4,
    GetHighYearSoulRing = 5,
    EquipmentUpToMaxLevel = 6,
    GetEquipmentSuit = 7,
    FirstCampBattle = 8,
    GiveHeartCount = 9,
    ShovelTreasureCount = 10,
    CampWorshipCount = 11,
    Sworn = 12,
    Wish = 13,
    FirstRecharge = 14,
    FirstActivityHunting = 15,
    ContinuousLoginDays = 16,
    CampLeader = 17,
    ArenaRankFirst = 18,
    CrossBattleFirst = 19,
    JoinCamp = 20,
}
