/*
 * Tells how AI narrows its candidates, by nearness, health or attack.
 */
namespace EnumerateUtility;

public enum AIFilterType
{
    Default = 0,
    Nearby = 1,
    HpMax = 2,
    HpMin = 3,
    AttackMax = 4,
    Area8AttackMax = 5,
}
