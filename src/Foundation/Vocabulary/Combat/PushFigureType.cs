/*
 * Names the kinds of push figure, with 0 for none.
 */
namespace CommonUtility;

public enum PushFigureType
{
    None = 0,
    Dungeon = 1,
    BossDungeon = 2,
    Chat = 3,
    Caricature = 4,
    Box = 5,
    Special = 6,
}
