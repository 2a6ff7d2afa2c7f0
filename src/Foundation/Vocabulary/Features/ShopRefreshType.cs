/*
 * What causes a shop to refresh: nothing, its norm, time or a user.
 */
namespace EnumerateUtility;

public enum ShopRefreshType
{
    None = 0,
    Normal = 1,
    Timing = 2,
    User = 3,
}
