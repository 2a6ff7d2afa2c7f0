/*
 * Ways to choose where monsters appear, numbered from 1 to 3.
 */
namespace EnumerateUtility;

public enum MonsterGenPosType
{
    CircleRandom = 1,
    Queue = 2,
    Target = 3,
}
