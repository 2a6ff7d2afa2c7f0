/*
 * Whom a tower buff applies to; unset means All.
 */
namespace EnumerateUtility;

public enum TowerBuffLimit
{
    All = 0,
    SingleAttack = 1,
    Tank = 2,
    Support = 3,
    Control = 4,
    GroupAttack = 5,
    Hero = 6,
    AllEnermy = 7,
}
