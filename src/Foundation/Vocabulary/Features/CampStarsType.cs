/*
 * Numbers the four camp stars from 1 to 4.
 */
namespace EnumerateUtility;

public enum CampStarsType
{
    GreenDragon = 1,
    WhiteTiger = 2,
    RedPhoenix = 3,
    BlackTortoise = 4,
}
