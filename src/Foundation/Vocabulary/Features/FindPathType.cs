/*
 * Names what a path leads to; Monster is 2 and Goods 3, swapped against EventType.
 */
namespace EnumerateUtility;

public enum FindPathType
{
    Npc = 1,
    Monster = 2,
    Goods = 3,
    Treasure = 4,
    TaskNPC = 5,
    Fish = 6,
}
