/*
 * Compares the noted total damage with the threshold that the base fixed at construction.
 */
namespace ZoneServerLib;

public sealed class DamageGreaterThanHpRateTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : DamageHpRateTriCon(trigger, type, param, "total", Ratio.Part)
{
    /// <summary>
    /// Damage equal to the threshold counts.
    /// </summary>
    public override bool Check() =>
        trigger.TryGetParam(TriggerParamKey.TotalDamage, out var total) && Boxed.TryInt(total, out var damage)
        && damage >= damageValue;
}
