/*
 * Tells where a skill may be placed; the Self_ values are 1, 4 and 5, not one run.
 */
namespace CommonUtility;

public enum SkillPositionType
{
    Self_NoDirection = 1,
    Any = 2,
    Target = 3,
    Self_Direction = 4,
    Self_NeedEnemy = 5,
}
