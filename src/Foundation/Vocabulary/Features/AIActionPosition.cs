/*
 * Names the places an AI action can aim at, from a target or a role's position to map points and a
 * random spot; 0 is Default.
 */
namespace EnumerateUtility;

public enum AIActionPosition
{
    Default = 0,
    Target = 1,
    TankPosition = 2,
    ArcherPosition = 3,
    WarriorPosition = 4,
    PlayerBack = 5,
    HpPosition = 6,
    EnemyAttackPosition = 7,
    UpPos = 8,
    DownPos = 9,
    FarthestCallPos = 10,
    YourMainNearby = 11,
    MyMainFront = 12,
    MyHeroAttack = 13,
    AttackingMyMain = 14,
    RandomPosition = 15,
}
