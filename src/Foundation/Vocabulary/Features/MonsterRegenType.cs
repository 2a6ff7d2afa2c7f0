/*
 * How far monsters are replenished: not, to the minimum or to the maximum.
 */
namespace EnumerateUtility;

public enum MonsterRegenType
{
    None = 0,
    GenToMin = 1,
    GenToMax = 2,
}
