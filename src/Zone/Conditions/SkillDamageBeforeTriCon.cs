/*
 * Compares the skill of the message noted before the damage with the parameter; no message means
 * false.
 */
namespace ZoneServerLib;

public sealed class SkillDamageBeforeTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int skillId = ParamText.Int(param);

    public override bool Check() =>
        trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamageBefore)?.SkillId == skillId;
}
