/*
 * Sorts gifts by content, numbered from 1, so 0 is no kind.
 */
namespace EnumerateUtility;

public enum GiftType
{
    Item = 1,
    Pet = 2,
    BonusTreasure = 3,
    Vip = 4,
    PetChange = 5,
}
