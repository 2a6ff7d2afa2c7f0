/*
 * Sorts item ids by kind, with 999 kept for a failed search.
 */
namespace EnumerateUtility;

public enum ItemIdType
{
    Skill = 1,
    Hero = 2,
    Currencies = 3,
    Item = 4,
    ItemRoute = 5,
    Skin = 6,
    NotFind = 999,
}
