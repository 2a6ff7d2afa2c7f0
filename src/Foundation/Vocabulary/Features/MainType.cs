/*
 * Main item classes, spaced by ten from 11 up to 91.
 */
namespace EnumerateUtility;

public enum MainType
{
    Consumable = 11,
    Material = 21,
    SoulRing = 31,
    SoulBone = 41,
    Equip = 51,
    Fashion = 61,
    FaceFrame = 71,
    ChatFrame = 81,
    HeroFragment = 91,
}
