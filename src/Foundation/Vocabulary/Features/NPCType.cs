/*
 * Roles of an NPC; one without a set role is Normal.
 */
namespace EnumerateUtility;

public enum NPCType
{
    Normal = 0,
    IntegralBoss = 1,
    TransferDoor = 2,
    ThemeBoss = 3,
}
