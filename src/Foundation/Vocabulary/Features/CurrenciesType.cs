/*
 * Gives currencies their resource ids, 501 to 522, inside CommonConst's resource range; 513 has no
 * name. Member names differ in letter case, which matters when they are parsed from text.
 */
namespace EnumerateUtility;

public enum CurrenciesType
{
    exp = 501,
    gold = 502,
    diamond = 503,
    soulPower = 504,
    soulCrystal = 505,
    soulDust = 506,
    soulBreath = 507,
    friendlyHeart = 508,
    arenaCoin = 509,
    secretAreaCoin = 510,
    spaceTimePower = 511,
    smeltCoin = 512,
    PasscardExp = 514,
    militaryCoin = 515,
    cityCoin = 516,
    resonanceCrystal = 517,
    shellCoin = 518,
    activityCoin = 519,
    campCoin = 520,
    equipReturnItem = 521,
    equipReturnGold = 522,
}
