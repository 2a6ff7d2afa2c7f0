/*
 * Numbers the moments of a cross battle season so that the last digit tells the battle: battle 3
 * has 13 for its time, 23 for preparation and 33 for showing.
 */
namespace EnumerateUtility;

public enum CrossBattleTiming
{
    Start = 1,
    FinalsStart = 10,
    BattleTime1 = 11,
    BattleTime2 = 12,
    BattleTime3 = 13,
    BattleTime4 = 14,
    BattleTime5 = 15,
    BattleTime6 = 16,
    FinalsReward = 19,
    End = 20,
    PrepareTime1 = 21,
    PrepareTime2 = 22,
    PrepareTime3 = 23,
    PrepareTime4 = 24,
    PrepareTime5 = 25,
    PrepareTime6 = 26,
    GuessingTime = 30,
    ShowTime1 = 31,
    ShowTime2 = 32,
    ShowTime3 = 33,
    ShowTime4 = 34,
    ShowTime5 = 35,
    ShowTime6 = 36,
}
