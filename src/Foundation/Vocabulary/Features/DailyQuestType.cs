/*
 * Names what a daily quest asks for; a default 0 is no kind.
 */
namespace EnumerateUtility;

public enum DailyQuestType
{
    Dungeon = 1,
    Dialog = 2,
    Collection = 3,
    Arena = 4,
    UseSpecItem = 5,
    UseInvenItem = 6,
}
