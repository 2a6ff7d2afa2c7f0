/*
 * Compares the skill of the inherited Damage message with the parameter; no message means false.
 */
namespace ZoneServerLib;

public sealed class DoDamageTargetBySkillIdTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int skillId = ParamText.Int(param);

    public override bool Check() => Damage?.SkillId == skillId;
}
