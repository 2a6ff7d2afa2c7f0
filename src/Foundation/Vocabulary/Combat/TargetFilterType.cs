/*
 * Selects targets by distance, health, hate, attack or defence. Several rules have separate enemy
 * and ally values, so the side is part of the choice.
 */
namespace CommonUtility;

public enum TargetFilterType
{
    Default = 0,
    MinHp = 1,
    RandomOne = 2,
    NeareastEnemy = 3,
    MaxHateRatioEnemy = 4,
    MinHpRatio = 5,
    MaxDefEnemy = 6,
    MaxDefAlly = 7,
    MaxAtkEnemy = 8,
    MaxAtkAlly = 9,
    MinMaxHp = 10,
    MaxHateRatioNeareastEnemy = 11,
    FarthestEnemy = 12,
    InDebuff = 13,
}
