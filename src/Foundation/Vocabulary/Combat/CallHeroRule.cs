/*
 * Selects which heroes are called, with 0 meaning none.
 */
namespace CommonUtility;

public enum CallHeroRule
{
    None = 0,
    One = 1,
    Two = 2,
    AllEquip = 3,
    Follower = 4,
}
