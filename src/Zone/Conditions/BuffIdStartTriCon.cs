/*
 * Looks for start messages noted under the listed buff ids, in the order of the parameter.
 */
namespace ZoneServerLib;

/// <summary>The first of the listed buffs that was noted decides.</summary>
public sealed class BuffIdStartTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly List<int> buffIds = ParamText.Ints(
        param, ':', "init BuffIdStartTriCon trigger condition failed: invalid buff id {0}");

    public override bool Check()
    {
        foreach (var id in buffIds)
            if (trigger.TryGetParam(TriggerParamKey.BuildStartBuffIdKey(id), out var value))
                return value is BuffStartTriMsg start && buffIds.Contains(start.BuffId);
        return false;
    }
}
