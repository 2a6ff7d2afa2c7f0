/*
 * Two petty gifts; their numbers are ids, not amounts of money.
 */
namespace EnumerateUtility;

public enum PettyGiftType
{
    OneRmb = 1,
    SixRmb = 2,
}
