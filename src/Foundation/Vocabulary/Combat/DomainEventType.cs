/*
 * Numbers domain effects; the values 0 to 5 match those of SkillAfterEventType.
 */
namespace CommonUtility;

public enum DomainEventType
{
    None = 0,
    TargetAddBuff = 1,
    TargetAddTrigger = 2,
    CasterAddBuff = 3,
    CasterAddTrigger = 4,
    EnhanceSkillEffect = 5,
}
