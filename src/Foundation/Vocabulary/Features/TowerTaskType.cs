/*
 * Kinds of tower task, numbered from 1; 0 names none.
 */
namespace EnumerateUtility;

public enum TowerTaskType
{
    Dungeon = 1,
    Shop = 2,
    Compsite = 3,
    Fighting = 4,
    Altar = 5,
}
