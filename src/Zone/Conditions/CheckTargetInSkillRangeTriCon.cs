/*
 * Holds when the noted range message names the given skill.
 */
namespace ZoneServerLib;

public sealed class CheckTargetInSkillRangeTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int skillId = ParamText.Int(param);

    /// <summary>
    /// The key is the same for every skill, so the id must be compared here.
    /// </summary>
    public override bool Check() =>
        trigger.GetParam<TargetInSkillRangeMsg>(TriggerParamKey.TargetInSkillRange)?.SkillId == skillId;
}
