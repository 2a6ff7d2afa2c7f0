/*
 * Classifies damage by source; 0 is Normal, so an unset value reads as normal damage.
 */
namespace CommonUtility;

public enum DamageType
{
    Normal = 0,
    Skill = 1,
    Splash = 2,
    Bleed = 3,
    Poison = 4,
    Burn = 5,
    Cure = 6,
    Body = 7,
    MixSKill = 8,
    Time = 9,
    Thorns = 10,
    Extra = 11,
}
