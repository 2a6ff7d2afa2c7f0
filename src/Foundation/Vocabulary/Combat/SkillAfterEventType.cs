/*
 * Numbers the effects that can follow a skill. Values 0 to 5 agree with DomainEventType and must
 * stay aligned if numbers pass between the two.
 */
namespace CommonUtility;

public enum SkillAfterEventType
{
    None = 0,
    TargetAddBuff = 1,
    TargetAddTrigger = 2,
    CasterAddBuff = 3,
    CasterAddTrigger = 4,
    EnhanceSkillEffect = 5,
    HeroOwnerAddBuff = 6,
    HeroOwnerAddTrigger = 7,
    TargetInBuffAddtionalDamage = 8,
    CasterCleanAllDebuff = 9,
    CasterSetModelRadius = 10,
    FullUpHp = 11,
    ReplaceSkill = 12,
    TargetCleanAllBuff = 13,
    TargetCleanAllDeBuff = 14,
    TargetInMarkAddtionalDamage = 15,
    Hola = 16,
}
