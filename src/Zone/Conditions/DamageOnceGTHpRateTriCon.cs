/*
 * Tests the damage of a single noted hit against the base's fixed threshold; equality counts.
 */
namespace ZoneServerLib;

public sealed class DamageOnceGTHpRateTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : DamageHpRateTriCon(trigger, type, param, "once", Ratio.Part)
{
    public override bool Check() => trigger.GetParam<DamageTriMsg>(TriggerParamKey.OnceDamage)?.Damage >= damageValue;
}
