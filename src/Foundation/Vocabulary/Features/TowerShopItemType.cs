/*
 * Splits tower shop goods into two kinds and a remainder.
 */
namespace EnumerateUtility;

public enum TowerShopItemType
{
    Equip = 1,
    SoulBone = 2,
    Other = 3,
}
