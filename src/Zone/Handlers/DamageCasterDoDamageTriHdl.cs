/*
 * Hurts whoever did the noted damage, in the name of the trigger's caster.
 */
namespace ZoneServerLib;

public sealed class DamageCasterDoDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    /// <summary>
    /// Growth, then base: 2 and 10 at level growth 5 make 20 damage.
    /// </summary>
    readonly KeyValuePair<float, float> growth = StringSplit.ParseToFloatPair(param);

    protected override bool Act()
    {
        if (GetParam<DamageTriMsg>(TriggerParamKey.OnceDamage) is not { } hit) return false;
        hit.Caster.DoSpecDamage(Caster, DamageType.Extra, (int)Grow(growth.Key, growth.Value), null);
        return true;
    }
}
