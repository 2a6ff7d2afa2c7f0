/*
 * Numbers the three days of the first recharge, starting at 1.
 */
namespace EnumerateUtility;

public enum FirstRechargeType
{
    FirstDay = 1,
    SecondDay = 2,
    ThirdDay = 3,
}
