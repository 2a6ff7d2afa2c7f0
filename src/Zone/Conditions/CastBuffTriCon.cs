/*
 * Holds when a cast of the given buff was noted; without an entry the null Id equals no number.
 */
namespace ZoneServerLib;

public sealed class CastBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int buffId = ParamText.Int(param, "init cast buff trigger condition failed: invalid buff id {0}");

    public override bool Check() => trigger.GetParam<BaseBuff>(TriggerParamKey.BuildCastBuffKey(buffId))?.Id == buffId;
}
