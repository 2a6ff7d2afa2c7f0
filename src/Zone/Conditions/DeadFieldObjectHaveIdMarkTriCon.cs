/*
 * Looks up a mark by id on the unit noted as dead; without unit or manager it fails.
 */
namespace ZoneServerLib;

public sealed class DeadFieldObjectHaveIdMarkTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int markId = ParamText.Int(param);

    public override bool Check() =>
        trigger.GetParam<FieldObject>(TriggerParamKey.FieldObjectDead)?.MarkManager?.GetMark(markId) != null;
}
