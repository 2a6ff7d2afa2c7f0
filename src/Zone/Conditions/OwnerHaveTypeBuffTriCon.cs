/*
 * Lets BuffCategory.Carries decide, which takes the type as a plain number, not a BuffType.
 */
namespace ZoneServerLib;

public sealed class OwnerHaveTypeBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int buffType = ParamText.Int(param);

    public override bool Check() => owner != null && BuffCategory.Carries(owner, buffType);
}
