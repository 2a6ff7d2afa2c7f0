/*
 * Tells who holds a fort; an unset value reads as None.
 */
namespace EnumerateUtility;

public enum FortState
{
    None = 0,
    Monster = 1,
    Defender = 2,
}
