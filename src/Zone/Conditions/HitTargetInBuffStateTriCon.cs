/*
 * Holds when anybody hit by the given type of skill is in the buff state.
 */
namespace ZoneServerLib;

public sealed class HitTargetInBuffStateTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : HitTargetTriCon(trigger, type, param, "init HitTargetInBuffStateTriCon failed: invalid skill type {0}")
{
    /// <summary>
    /// Here the id is a BuffType.
    /// </summary>
    protected override bool Matches(FieldObject target) => target.InBuffState((BuffType)id);
}
