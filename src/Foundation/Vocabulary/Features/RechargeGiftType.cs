/*
 * Sources of recharge gifts; the numbers skip some values, such as 4, 6 and 7.
 */
namespace EnumerateUtility;

public enum RechargeGiftType
{
    None = 0,
    Common = 1,
    FirstRecharge = 2,
    LimitTime = 3,
    MonthCard = 5,
    PassCard = 8,
    ThemePass = 9,
    ThemeBoss = 11,
    GrowthFund = 12,
    PettyMoney = 13,
    DailyRecharge = 15,
    HeroDaysRewards = 16,
}
