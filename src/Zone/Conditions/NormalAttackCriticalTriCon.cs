/*
 * Asks whether the inherited CriticalSkill is a normal attack; none means false.
 */
namespace ZoneServerLib;

public sealed class NormalAttackCriticalTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() => CriticalSkill?.IsNormalAttack() ?? false;
}
