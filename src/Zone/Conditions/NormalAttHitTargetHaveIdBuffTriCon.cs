/*
 * Holds when anybody hit by a normal attack carries the buff with the given id.
 */
namespace ZoneServerLib;

public sealed class NormalAttHitTargetHaveIdBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : HitTargetTriCon(trigger, type, param)
{
    protected override bool Matches(FieldObject target) => target.BuffManager?.GetBuff(id) != null;
}
