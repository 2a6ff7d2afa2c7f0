/*
 * Like CastBuffTriCon, but finds the cast buff by its type, so different buffs of one type pass.
 */
namespace ZoneServerLib;

public sealed class CastTypeBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly BuffType buffType = (BuffType)ParamText.Int(param);

    public override bool Check() =>
        trigger.GetParam<BaseBuff>(TriggerParamKey.BuildCastBuffTypeKey((int)buffType))?.BuffType == buffType;
}
