/*
 * Holds when the owner is outside the given buff state.
 */
namespace ZoneServerLib;

public sealed class HaveNotTypeOfBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly BuffType buffType = (BuffType)ParamText.Int(param);

    /// <summary>
    /// A missing owner fails instead of passing.
    /// </summary>
    public override bool Check() => owner != null && !owner.InBuffState(buffType);
}
