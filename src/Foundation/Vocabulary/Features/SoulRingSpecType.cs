/*
 * Soul ring specials, numbered like the first six of SoulBoneSpecType.
 */
namespace EnumerateUtility;

public enum SoulRingSpecType
{
    AddNatureRatio = 1,
    AddNatureValue = 2,
    SkillEnergyLimit = 3,
    EnoughSkillEnergy = 4,
    AddBuff = 5,
    AddTrigger = 6,
}
