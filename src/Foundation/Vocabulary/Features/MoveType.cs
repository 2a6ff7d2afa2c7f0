/*
 * Kinds of movement, COMMON being what an unset value gives.
 */
namespace EnumerateUtility;

public enum MoveType
{
    COMMON = 0,
    KNOCK_FLY = 1,
    CHARGE = 2,
}
