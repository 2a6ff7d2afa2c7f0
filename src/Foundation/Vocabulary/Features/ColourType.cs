/*
 * Numbers the colours from 1 to 8; a default 0 is no colour.
 */
namespace EnumerateUtility;

public enum ColourType
{
    White = 1,
    Green = 2,
    Blue = 3,
    Purple = 4,
    Orange = 5,
    Gold = 6,
    Pink = 7,
    Red = 8,
}
