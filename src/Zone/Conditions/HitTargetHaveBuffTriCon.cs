/*
 * Holds when anybody hit by the given type of skill carries the buff; the parameter is "type:id".
 */
namespace ZoneServerLib;

public sealed class HitTargetHaveBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : HitTargetTriCon(trigger, type, param, "init HitTargetHaveBuffTriCon failed: invalid skill type {0}")
{
    protected override bool Matches(FieldObject target) => target.BuffManager?.GetBuff(id) != null;
}
