/*
 * Chooses between showing to all, the default 0, and to friends only.
 */
namespace CommonUtility;

public enum wNumAndQQShowType
{
    All = 0,
    OnlyFriend = 1,
}
