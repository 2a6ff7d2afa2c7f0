/*
 * Compares the owner's hit point rate with that of the damaged target; equal rates hold, too.
 */
namespace ZoneServerLib;

public sealed class CasterHpRateGreaterThanTargetTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() =>
        owner != null && Damage is { FieldObject: { } target } && owner.GetHpRate() >= target.GetHpRate();
}
