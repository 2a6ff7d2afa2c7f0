/*
 * Asks whether the inherited CriticalSkill is a normal skill; none means false.
 */
namespace ZoneServerLib;

public sealed class NormalSkillCriticalTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() => CriticalSkill?.IsNormalSkill() ?? false;
}
