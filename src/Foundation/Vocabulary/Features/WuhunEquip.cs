/*
 * Slots for a wuhun; Fight1 to Fight3 are 2 to 4.
 */
namespace EnumerateUtility;

public enum WuhunEquip
{
    Unequip = 0,
    MainHero = 1,
    Fight1 = 2,
    Fight2 = 3,
    Fight3 = 4,
}
