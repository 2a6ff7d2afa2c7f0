/*
 * Holds when anybody hit by a normal attack is in the given buff state.
 */
namespace ZoneServerLib;

public sealed class NormalAttHitTargetHaveTypeBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : HitTargetTriCon(trigger, type, param)
{
    protected override bool Matches(FieldObject target) => target.InBuffState((BuffType)id);
}
