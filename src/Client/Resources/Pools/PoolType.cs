/// <summary>
/// Keys the pools in GameObjectPoolManager, which stores them by these numbers.
/// </summary>
public enum PoolType
{
    COMMON_POOL = 1,
    EFFECT_POOL = 2,
    DAMAGE_TIPS_POOL = 3,
}
