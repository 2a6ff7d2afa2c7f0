/*
 * Names what a gathering may turn up, with 0 for none.
 */
namespace EnumerateUtility;

public enum GatherRandomType
{
    None = 0,
    Normal = 1,
    Dungeon = 2,
    Npc = 3,
}
