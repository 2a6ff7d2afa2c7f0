/*
 * Sources a title can come from, with 0 for no source.
 */
namespace EnumerateUtility;

public enum TitleObtainType
{
    None = 0,
    PopScore = 1,
    PopRank = 2,
    LadderLevel = 3,
    LadderRank = 4,
    FishCount = 5,
    ItemUse = 6,
    TaskList = 7,
}
