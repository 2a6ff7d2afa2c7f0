namespace ZoneServerLib;

public sealed class DamageOnceGTHpRateTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : DamageHpRateTriCon(trigger, type, param, "once", Ratio.Fraction)
{
    public override bool Check() => trigger.GetParam<DamageTriMsg>(TriggerParamKey.OnceDamage)?.Damage >= damageValue;
}
