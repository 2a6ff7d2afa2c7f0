/*
 * Numbers detailed actions in blocks of fifty whose order follows ActionMainType. For example, 51
 * to 61 train heroes, the second group, and 201 to 205 concern paying, the fifth. A new action
 * belongs in its group's block.
 */
namespace EnumerateUtility;

public enum ActionType
{
    None = 0,
    GainQualityHeroNum = 1,
    GainIdLimitHero = 2,
    ResonancePosCount = 51,
    Resonance = 52,
    PerHeroAdvance = 53,
    HeroSoulRingYear = 54,
    HerosSoulRingLevel = 55,
    GotQualitySoulBone = 56,
    GotQualityEquipment = 57,
    EquipmentTrain = 58,
    HeroEquipmentTrain = 59,
    HeroEquipmentInject = 60,
    OneQualityHeroAdvanceAction = 61,
    MainTask = 101,
    SecretArea = 151,
    BuyAllDailyGiftBag = 201,
    BuyAllWeeklyGiftBag = 202,
    BuyAllMonthlyGiftBag = 203,
    BuyAllFirstPayDiamond = 204,
    PayActive = 205,
    OpenNewServer = 251,
    OnlineHighest = 252,
    BackMoreThanDayes = 301,
}
