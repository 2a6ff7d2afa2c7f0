/*
 * Holds when HpGreaterThanRate answers no.
 */
namespace ZoneServerLib;

public sealed class HpRateLessTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int rate = trigger.CalcParam(type, Parse.Int(param));

    /// <summary>
    /// Comparing with false, not negating, makes a missing owner fail.
    /// </summary>
    public override bool Check() => owner?.HpGreaterThanRate(rate) == false;
}
