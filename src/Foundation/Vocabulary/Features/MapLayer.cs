/*
 * Map layers; unset means Square, while Invalid has to be set explicitly.
 */
namespace EnumerateUtility;

public enum MapLayer
{
    Invalid = -1,
    Square = 0,
    Up = 1,
    Down = 2,
}
