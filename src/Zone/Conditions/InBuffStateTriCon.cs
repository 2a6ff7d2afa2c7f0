/*
 * Asks the owner, anew at each check, whether it is in the given buff state; no owner means false.
 */
namespace ZoneServerLib;

public sealed class InBuffStateTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly BuffType buffType = (BuffType)ParamText.Int(
        param, "init InBuffStateTriCon failed, invalid handler param {0}");

    public override bool Check() => owner?.InBuffState(buffType) ?? false;
}
