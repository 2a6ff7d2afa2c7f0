/*
 * Asks the owner whether its hit points are full; no owner means false.
 */
namespace ZoneServerLib;

public sealed class FullHpTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() => owner?.FullHp() ?? false;
}
