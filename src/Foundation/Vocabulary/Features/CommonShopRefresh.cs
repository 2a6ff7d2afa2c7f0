/*
 * Tells who refreshes a shop; Both is 3, the bitwise sum of Auto and User.
 */
namespace EnumerateUtility;

public enum CommonShopRefresh
{
    None = 0,
    Auto = 1,
    User = 2,
    Both = 3,
}
