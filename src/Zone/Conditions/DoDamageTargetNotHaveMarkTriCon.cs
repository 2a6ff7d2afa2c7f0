/*
 * Holds when the damaged target lacks the given mark.
 */
namespace ZoneServerLib;

public sealed class DoDamageTargetNotHaveMarkTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int markId = ParamText.Int(param);

    /// <summary>
    /// A target must exist, but one without a MarkManager counts as unmarked.
    /// </summary>
    public override bool Check() =>
        trigger.GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage) is { FieldObject: { } target }
        && target.MarkManager?.GetMark(markId) == null;
}
