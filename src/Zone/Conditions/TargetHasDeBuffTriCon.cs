/*
 * Asks the inherited Damage message's target for a debuff; none means false.
 */
namespace ZoneServerLib;

public sealed class TargetHasDeBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() => Damage?.FieldObject?.HasDebuff() ?? false;
}
