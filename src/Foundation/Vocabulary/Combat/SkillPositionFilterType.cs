/*
 * Selects whose position a skill uses; these numbers differ from TargetFilterType's, where
 * NeareastEnemy is 3.
 */
namespace CommonUtility;

public enum SkillPositionFilterType
{
    None = 0,
    HateEnemy = 1,
    NeareastEnemy = 2,
    AllyMainHero = 3,
    FarthestEnemy = 4,
}
