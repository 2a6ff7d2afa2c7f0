/*
 * Holds only for an owner that is itself a PlayerChar, with hit points below the rate.
 */
namespace ZoneServerLib;

public sealed class PlayerHpRateLessTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int rate = Parse.Int(param);

    public override bool Check() => owner is PlayerChar && owner.HpLessThanRate(rate);
}
