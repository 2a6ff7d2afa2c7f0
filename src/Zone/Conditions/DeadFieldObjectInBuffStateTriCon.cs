/*
 * Asks the unit noted as dead whether it is in a given buff state; no noted unit means false.
 */
namespace ZoneServerLib;

public sealed class DeadFieldObjectInBuffStateTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly BuffType buffType = (BuffType)ParamText.Int(param);

    public override bool Check() =>
        trigger.GetParam<FieldObject>(TriggerParamKey.FieldObjectDead)?.InBuffState(buffType) ?? false;
}
