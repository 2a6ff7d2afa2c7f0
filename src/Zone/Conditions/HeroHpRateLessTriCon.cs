/*
 * Supplies the strict comparison for HeroHpRateTriCon: hit points equal to the threshold fail.
 */
namespace ZoneServerLib;

public sealed class HeroHpRateLessTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : HeroHpRateTriCon(trigger, type, param)
{
    protected override bool Compare(long hp, int threshold) => hp < threshold;
}
