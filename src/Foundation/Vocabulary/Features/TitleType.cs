/*
 * Title groups; 8 and 9 are unused, and an unset value reads as Prestige.
 */
namespace EnumerateUtility;

public enum TitleType
{
    Prestige = 0,
    CampLeader = 1,
    Fashion = 2,
    Pet = 3,
    Challenge = 4,
    CampWarKill = 5,
    PetTreasure = 6,
    Vip = 7,
    Activity = 10,
    FamilyWar = 11,
    MarriedTime = 12,
    MarriedItem = 13,
}
