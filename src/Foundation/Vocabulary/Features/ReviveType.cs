/*
 * Where or how the fallen revive; 0 is no choice.
 */
namespace EnumerateUtility;

public enum ReviveType
{
    Home = 1,
    Entrance = 2,
    Immediately = 3,
}
