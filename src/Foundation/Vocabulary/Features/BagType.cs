/*
 * Tells which bag holds an item; a default 0 names no bag.
 */
namespace EnumerateUtility;

public enum BagType
{
    Normal = 1,
    SoulRing = 2,
    Equip = 3,
    SoulBone = 4,
    Fashion = 5,
    FaceFrame = 6,
    ChatFrame = 7,
    HeroFragment = 8,
}
