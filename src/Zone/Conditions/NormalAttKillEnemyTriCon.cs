/*
 * Asks whether the inherited KillingSkill is a normal attack; none means false.
 */
namespace ZoneServerLib;

public sealed class NormalAttKillEnemyTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() => KillingSkill?.IsNormalAttack() ?? false;
}
