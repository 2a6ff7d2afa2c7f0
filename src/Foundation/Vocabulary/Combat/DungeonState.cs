/*
 * Numbers dungeon life stages from 1, so a default 0 is no stage.
 */
namespace CommonUtility;

public enum DungeonState
{
    Open = 1,
    Started = 2,
    Stopped = 3,
    Closed = 4,
}
