/*
 * Sorts consumables by use; the numbers 3 to 5 have no name.
 */
namespace EnumerateUtility;

public enum ConsumablesType
{
    Box = 1,
    NotBox = 2,
    Treasure = 6,
    Dungeon = 7,
    TeamDungeon = 8,
    Title = 9,
}
