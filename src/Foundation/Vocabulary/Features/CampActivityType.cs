/*
 * Names camp activities; BattleAssart is 3 here, while CampBattleStep.Assart is 1.
 */
namespace EnumerateUtility;

public enum CampActivityType
{
    Default = 1,
    Build = 2,
    BattleAssart = 3,
    BattleFinal = 4,
}
