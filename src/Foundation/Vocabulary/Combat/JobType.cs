/*
 * Names hero combat roles, with 0 for no role.
 */
namespace CommonUtility;

public enum JobType
{
    None = 0,
    SingleAttack = 1,
    Tank = 2,
    Support = 3,
    Control = 4,
    GroupAttack = 5,
}
