/*
 * Shop chest kinds, numbered in runs: plain chests, then Expend, Attract, Return and Leave.
 */
namespace EnumerateUtility;

public enum ShopChestType
{
    Normal = 1,
    Gold = 2,
    Diamond = 3,
    Expend1 = 4,
    Expend2 = 5,
    Expend3 = 6,
    Attract1 = 7,
    Attract2 = 8,
    Attract3 = 9,
    Return1 = 10,
    Return2 = 11,
    Leave = 12,
}
