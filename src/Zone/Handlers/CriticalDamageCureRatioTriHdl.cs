/*
 * Heals the owner by a share of critical damage: 1010 at ratio 2500 gives 252.5, truncated to 252.
 */
namespace ZoneServerLib;

public sealed class CriticalDamageCureRatioTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    readonly int ratio = Parse.Int(param);

    protected override bool Act()
    {
        if (GetParam<CriticalTriMsg>(TriggerParamKey.Critical) is not { } hit) return false;
        Owner?.AddHp(Caster, (int)(hit.Damage * Ratio.Unit * ratio));
        return true;
    }
}
