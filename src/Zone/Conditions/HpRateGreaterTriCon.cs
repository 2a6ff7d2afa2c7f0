/*
 * Asks the owner whether its hit points exceed the rate, which is used as parsed.
 */
namespace ZoneServerLib;

public sealed class HpRateGreaterTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int rate = Parse.Int(param);

    public override bool Check() => owner?.HpGreaterThanRate(rate) ?? false;
}
