/*
 * Pet kinds; Fragment is 2 here but 3 in PetTreasureType.
 */
namespace EnumerateUtility;

public enum PetType
{
    Fighting = 1,
    Fragment = 2,
    Mounts = 3,
}
