/*
 * Numbers the ways to play from 1 to 9; 0 names none.
 */
namespace EnumerateUtility;

public enum PlayType
{
    Draw = 1,
    OnHook = 2,
    Hunting = 3,
    IntegralBoss = 4,
    BenefitSoulPower = 5,
    BenefitSoulBreath = 6,
    SecretArea = 7,
    CampBuild = 8,
    CampBattle = 9,
}
