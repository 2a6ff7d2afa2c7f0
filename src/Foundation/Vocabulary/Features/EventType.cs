/*
 * Names event outcomes; 4 has no name, and Monster is 3, not FindPathType's 2.
 */
namespace EnumerateUtility;

public enum EventType
{
    Gold = 1,
    Goods = 2,
    Monster = 3,
    Boss = 5,
    Dungeon = 6,
    Nothing = 7,
    TeamDungeon = 8,
}
