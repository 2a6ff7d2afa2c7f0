/*
 * Numbers the kinds of god path task from 1 to 14 without a gap; an unset value, 0, names none.
 */
namespace EnumerateUtility;

public enum GodPathTaskType
{
    Level = 1,
    SuperSoulRingCount = 2,
    PosSoulRingIsSuper = 3,
    PosSoulRingMaxLevel = 4,
    SoulRingMaxLevelCount = 5,
    HuntingDungeonCount = 6,
    SecretAreaTireUpCount = 7,
    AssignFight = 8,
    SevenVarnelFight = 9,
    TarinBody = 10,
    Height = 11,
    Trident = 12,
    OceanHeart = 13,
    AcrossOcean = 14,
}
