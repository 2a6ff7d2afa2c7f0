/*
 * Effects a tower event can have, None being the unset value.
 */
namespace EnumerateUtility;

public enum TowerEventType
{
    None = 0,
    AddBuff = 1,
    AddTrigger = 2,
    EnhanceSkillEffect = 3,
}
