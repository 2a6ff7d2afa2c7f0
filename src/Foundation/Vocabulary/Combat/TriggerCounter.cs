/*
 * Names the events a trigger can count, numbered from 1.
 */
namespace CommonUtility;

public enum TriggerCounter
{
    BeenCured = 1,
    Critical = 2,
    NormalAttackHit = 3,
    AnySkillDamage = 4,
    EnemyDead = 5,
    AllyDead = 6,
    Dodge = 7,
}
