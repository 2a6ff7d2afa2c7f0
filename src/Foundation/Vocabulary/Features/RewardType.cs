/*
 * Kinds of reward from 1 to 12; 8 is not in use here.
 */
namespace EnumerateUtility;

public enum RewardType
{
    Currencies = 1,
    NormalItem = 2,
    SoulRing = 3,
    SoulBone = 4,
    Equip = 5,
    Task = 6,
    Hero = 7,
    HeroFragment = 9,
    Counter = 10,
    ChatFrame = 11,
    Grain = 12,
}
