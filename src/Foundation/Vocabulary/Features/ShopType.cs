/*
 * Shops by number; NewShop2 to NewShop5 are 8 to 11, so name and value differ.
 */
namespace EnumerateUtility;

public enum ShopType
{
    None = 0,
    SoulBone = 1,
    Arena = 2,
    Normal = 3,
    Promotion = 4,
    Refresh = 5,
    Camp = 6,
    TowerNodeShop = 7,
    NewShop2 = 8,
    NewShop3 = 9,
    NewShop4 = 10,
    NewShop5 = 11,
}
