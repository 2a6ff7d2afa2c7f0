/*
 * Looks up the hit message under a key built from the skill type.
 */
namespace ZoneServerLib;

public sealed class SkillTypeHitTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int skillType = ParamText.Int(
        param, "init cast skill type hit condition failed: invalid skill type {0}");

    /// <summary>
    /// The type of the skill in the message must match as well.
    /// </summary>
    public override bool Check() =>
        trigger.GetParam<SkillHitMsg>(TriggerParamKey.BuildSkillTypeHitKey(skillType)) is { } hit
        && (int)hit.Model.Type == skillType;
}
