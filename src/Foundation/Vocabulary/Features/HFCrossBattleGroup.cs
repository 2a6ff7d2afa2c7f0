/*
 * Field numbers of a cross battle group, jumping from 1 to 8.
 */
namespace EnumerateUtility;

public enum HFCrossBattleGroup
{
    Uid = 1,
    Group = 8,
    Team = 9,
    Index = 10,
    Result = 11,
    OldTeam = 12,
}
