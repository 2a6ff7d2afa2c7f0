/*
 * Rules for when monsters are generated; 0 selects no rule.
 */
namespace EnumerateUtility;

public enum MonsterGenType
{
    Common = 1,
    Mannual = 2,
    UntilMonsterLess = 3,
    GodHeroCount = 4,
}
