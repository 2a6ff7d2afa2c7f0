/*
 * What a pet treasure yields; Fragment is 3 here, 2 in PetType.
 */
namespace EnumerateUtility;

public enum PetTreasureType
{
    Pet = 1,
    Item = 2,
    Fragment = 3,
}
