/*
 * Products bought by recharge, from 2 on; 0 and 1 have no name.
 */
namespace EnumerateUtility;

public enum RechargeType
{
    MonthCard = 2,
    SuperMonthCard = 3,
    SeasonCard = 4,
    WeekCard = 5,
    GrowthFund = 6,
    GrowthFundEx = 7,
}
