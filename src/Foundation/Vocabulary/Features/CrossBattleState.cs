/*
 * Numbers the six cross battles; CrossBattleTiming.BattleTime adds 10 to each.
 */
namespace EnumerateUtility;

public enum CrossBattleState
{
    Battle1 = 1,
    Battle2 = 2,
    Battle3 = 3,
    Battle4 = 4,
    Battle5 = 5,
    Battle6 = 6,
}
