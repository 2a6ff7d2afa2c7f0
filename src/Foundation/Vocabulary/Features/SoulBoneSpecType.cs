/*
 * Soul bone specials; 1 to 6 match SoulRingSpecType, 7 is extra.
 */
namespace EnumerateUtility;

public enum SoulBoneSpecType
{
    AddNatureRatio = 1,
    AddNatureValue = 2,
    SkillEnergyLimit = 3,
    EnoughSkillEnergy = 4,
    AddBuff = 5,
    AddTrigger = 6,
    AdddNatureAddeVal = 7,
}
