/*
 * Compares the type of the inherited KillingSkill with the parameter; without a killing skill the
 * comparison is false.
 */
namespace ZoneServerLib;

public sealed class SkillTypeKillEnemyTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly SkillType skillType = (SkillType)ParamText.Int(
        param, "init cast skill kill enemy condition failed: invalid skill type {0}");

    public override bool Check() => KillingSkill?.Type == skillType;
}
