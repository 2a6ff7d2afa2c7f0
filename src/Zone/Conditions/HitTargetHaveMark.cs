/*
 * Holds when anybody hit by the given type of skill bears the mark; the parameter is "type:id".
 */
namespace ZoneServerLib;

public sealed class HitTargetHaveMark(BaseTrigger trigger, TriggerCondition type, string param)
    : HitTargetTriCon(trigger, type, param, "init HitTargetHaveMark failed: invalid skill type {0}")
{
    protected override bool Matches(FieldObject target) => target.MarkManager?.GetMark(id) != null;
}
