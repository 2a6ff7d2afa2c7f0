/*
 * Kinds of object in a zone; unset is PC, not NONE.
 */
namespace EnumerateUtility;

public enum TYPE
{
    NONE = -1,
    PC = 0,
    MONSTER = 1,
    NPC = 2,
    ROBOT = 3,
    PET = 4,
    HERO = 5,
    GOODS = 9,
    ALL = 10,
    FLAG = 11,
    TREASURE = 12,
}
