/*
 * Channels through which a recharge arrives, None being the unset value.
 */
namespace EnumerateUtility;

public enum RechargeWay
{
    None = 0,
    SDK = 1,
    Token = 2,
    Repair = 3,
    Zone = 4,
    Global = 5,
    ActivateItem = 6,
}
