/*
 * Numbers activity actions in two blocks: 100 to 115 for recharges, sign-ins, rewards, cards and
 * funds, and 1001 onwards for delegations.
 */
namespace EnumerateUtility.Activity;

public enum ActivityAction
{
    None = 0,
    FirstRecharge = 100,
    ClockIn = 101,
    SignIn = 102,
    BattlePower = 103,
    PlayerLevel = 104,
    Physical = 105,
    OnlineReward = 106,
    DailyReward = 107,
    AccumulateGet = 108,
    AccumulateSignIn = 109,
    WeekCard = 110,
    MonthCard = 111,
    SeasonCard = 112,
    GrowthFund = 113,
    GrowthFundEx = 114,
    OnlineRewardOnce = 115,
    CompleteDelegation = 1001,
    GetDelegationReward = 1002,
}
