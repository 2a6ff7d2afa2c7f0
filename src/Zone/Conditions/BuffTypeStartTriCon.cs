/*
 * Holds when a started buff of the given type was noted. Without an entry the left side is null,
 * which equals no type.
 */
namespace ZoneServerLib;

public sealed class BuffTypeStartTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly BuffType buffType = (BuffType)ParamText.Int(
        param, "init BuffTypeStartTriCon trigger condition failed: invalid buff id {0}");

    public override bool Check() =>
        trigger.GetParam<BuffStartTriMsg>(TriggerParamKey.BuildStartBuffTypeKey((int)buffType))?.BuffType == buffType;
}
