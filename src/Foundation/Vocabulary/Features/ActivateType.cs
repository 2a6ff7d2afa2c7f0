/*
 * Names what activates something, by status, currency or activity; the values are sparse, so do
 * not loop over them.
 */
namespace EnumerateUtility;

public enum ActivateType
{
    None = 0,
    VIP = 1,
    CampLeader = 2,
    Gold = 3,
    Dianmond = 4,
    WonderlandCoin = 36,
    CampCoin = 38,
    Activity = 100,
    MountCurrency1 = 54002,
    MountCurrency2 = 55011,
    MountCurrency3 = 55014,
    MountCurrency4 = 55018,
}
