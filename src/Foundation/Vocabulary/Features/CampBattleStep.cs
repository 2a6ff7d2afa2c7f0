/*
 * Names the phases of a camp battle; an unset value reads as Rest.
 */
namespace EnumerateUtility;

public enum CampBattleStep
{
    Rest = 0,
    Assart = 1,
    Final = 2,
}
