/*
 * Asks the target in the inherited Damage message for a buff state; no target means false.
 */
namespace ZoneServerLib;

public sealed class DoDamageTargetInTypeBuffStateTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly BuffType buffType = (BuffType)ParamText.Int(param);

    public override bool Check() => Damage?.FieldObject?.InBuffState(buffType) ?? false;
}
