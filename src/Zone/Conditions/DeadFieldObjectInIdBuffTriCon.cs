/*
 * Looks up a buff by id on the unit noted as dead; without unit or manager it fails.
 */
namespace ZoneServerLib;

public sealed class DeadFieldObjectInIdBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int buffId = ParamText.Int(param);

    public override bool Check() =>
        trigger.GetParam<FieldObject>(TriggerParamKey.FieldObjectDead)?.BuffManager?.GetBuff(buffId) != null;
}
