/*
 * Tells monster models from hero models; an unset value reads as Monster.
 */
namespace CommonUtility;

public enum MonsterModelType
{
    Monster = 0,
    Hero = 1,
}
