/*
 * Fixes the texts that name a skill's cast area, with separate small squares for upstairs.
 */
namespace CommonUtility;

public static class SkillCastRangeType
{
    public const string None = "";
    public const string BigSquare = "big_square";
    public const string SmallSquareUpstairs = "small_square_upstairs";
    public const string SmallSquare = "small_square";
}
